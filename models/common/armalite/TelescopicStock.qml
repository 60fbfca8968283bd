import Armourer

// The stock of an Armalite, which slides on its tube while the lever below it is pressed. The scene shapes stock and
// lever. The scene must have a `lower` and a `rearPin`.
Toggle {
    id: stock; material: "polymer"
    property alias lever: lever.data
    handsTo: lower; handsWhen: rearPin.Out // when the rear pin is out, the user opens the lower receiver by the stock
    position: "1.6,0,0"; passes: true; clicksAt: 0.6
    soundToggle: "latchLight"; soundTaken: "soundPush"; soundLetGo: "soundRelease"
    DrivenPoint { id: lever; by: stock.held; at: "1.50,0,-0.12"; swings: [270,277] }
    // the pin that sits in one of the tube's holes, or is drawn out of it
    DrivenPlate { by: stock.held; at: "1.40,0,-0.09"; slidesBy: "0,0,-0.017"; bevel: 0.005; round: 0; corners: [1.385,-0.12, 1.415,-0.067] }
}
