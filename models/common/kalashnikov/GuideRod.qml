import Armourer

// The front half of the rod in a return spring. What the spring drives pushes it back, and so does the hand that takes the spring out.
DrivenRod {
    required property SlidingPart spring
    followsWhen: spring.On || spring.Pressed
    by: (spring.Tilting && spring.out) || (spring.Sliding && !spring.out); led: [0,0, 1,0.7]
}
