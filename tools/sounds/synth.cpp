/*
 * Builds sounds from arithmetic and random numbers. The body functions make lists of decaying
 * tones, the touch functions make lists of timed pushes, and touch() lets the second excite the
 * first; shot() and muffledShot() shape noise instead and send it through room(). The free
 * functions combine and filter samples, and master() comes last, since it sets the level and trims
 * the end. One generator feeds each random draw, so adding or reordering a draw changes what the
 * same seed yields afterwards.
 */
#include "synth.h"
#include <algorithm>
#include <cmath>
#include <utility>

// A negative time counts as zero, because turning a negative double into size_t is undefined.
// Fractions are cut off: 0.25 ms gives 12 samples.
static size_t samplesIn(double ms) { return size_t(std::max(0.0, ms) * Rate / 1000); }

Touches operator+(Touches a, const Touches &b)
{
    a.insert(a.end(), b.begin(), b.end());
    return a;
}

// --- bodies ---

Body Synth::solid(double lo, double hi, int tones, double ring, double softness)
{
    Body body{{}, softness};
    for (int i = 0; i < tones; ++i) {
        // Each tone keeps to its own slot on a logarithmic scale, so tones never swap places. From
        // 100 to 1600 Hz with four tones the slots begin at 100, 200, 400 and 800 Hz.
        const double hz = lo * std::pow(hi / lo, (i + between(0, 0.9)) / tones);
        body.modes.push_back({hz, ring * std::pow(lo / hz, 0.45) * between(0.7, 1.2), between(0.35, 1)});
    }
    return body;
}

Body Synth::bar(double hz, double ring, double softness)
{
    Body body{{}, softness};
    for (double ratio : {1.0, 2.757, 5.404}) // of a free bar
        for (double side : {1.0, between(1.01, 1.03)}) // it bends two ways
            if (hz * ratio * side < 17000)
                body.modes.push_back({hz * ratio * side, ring / std::sqrt(ratio), between(0.5, 1) / std::sqrt(ratio)});
    return body;
}

Body Synth::tube(double hz, double ring, double softness)
{
    Body body{{}, softness};
    for (double ratio : {1.0, 1.52, 2.31, 2.83, 3.6})
        for (double side : {1.0, between(1.004, 1.012)})
            if (hz * ratio * side < 17000) body.modes.push_back({hz * ratio * side, ring / std::sqrt(ratio), between(0.4, 1) / ratio});
    return body;
}

Body Synth::coil(double hz, double ring)
{
    Body body{{}, 0.2};
    for (int i = 1; i <= 14; ++i)
        body.modes.push_back({hz * i * (1 + 0.004 * i * i) * between(0.98, 1.02), ring / std::sqrt(i), between(0.3, 1) / i});
    return body;
}

// --- touches ---

Touches Synth::snap(double at, double force)
{
    const double notch = at + between(3.5, 6.5), bounce = notch + between(1.4, 2.6);
    return {{at, 0.35 * force}, {notch, force}, {bounce, between(0.2, 0.35) * force}, {bounce + between(0.8, 1.5), 0.1 * force}};
}

Touches Synth::stop(double at, double force)
{
    const double second = at + between(1.5, 3), back = second + between(8, 14);
    return {{at, force}, {second, 0.55 * force}, {back, 0.3 * force}, {back + between(3, 6), 0.12 * force}};
}

Touches Synth::slide(double from, double to, double force)
{
    Touches touches;
    // The logarithm makes random gaps, many short and few long. The lower bound of 1e-4 keeps it
    // finite and limits a gap to about 3.2 ms.
    for (double at = from; at < to; at += -std::log(between(1e-4, 1)) * 0.35) { // 3 grains a millisecond
        const double speed = std::sin(M_PI * std::pow((at - from) / (to - from), 0.6));
        const double grain = std::pow(between(0, 1), 3); // few are hard
        touches.push_back({at, force * speed * grain * sign()});
    }
    return touches;
}

Touches Synth::fall(double at, double force, double gap, int times)
{
    Touches touches;
    for (int i = 0; i < times; ++i) {
        touches.push_back({at, force});
        // With a gap of 100 ms this lands 2 to 23 ms later. It may even follow the next bounce;
        // touch() needs no order of time.
        touches.push_back({at + between(2, 0.2 * gap + 3), between(0.2, 0.6) * force}); // its other end
        at += gap;
        gap *= between(0.5, 0.65);
        force *= between(0.4, 0.55);
    }
    return touches;
}

Touches Synth::ratchet(double from, double to, int teeth, double force)
{
    Touches touches;
    for (int i = 0; i < teeth; ++i) {
        const double at = from + (to - from) * (i + between(-0.1, 0.1)) / teeth;
        touches = touches + Touches{{at, force * between(0.6, 1)}, {at + between(0.8, 2), 0.3 * force}};
    }
    return touches;
}

// Every tone is a resonator that the touches push. A touch never meets two spots that sound the same.
Samples Synth::touch(const Body &body, const Touches &touches)
{
    // Both lists need at least one entry, since std::ranges::max has no result for an empty range.
    // `ring` is in seconds and `last` in ms, hence the 1000 below.
    const double ring = std::ranges::max(body.modes, {}, &Mode::ring).ring, last = std::ranges::max(touches, {}, &Touch::at).at;
    const size_t length = samplesIn(last + 1000 * ring + 10);
    const double width = std::max(2.0, body.softness * Rate / 1000);
    const auto push = [&](Samples &force, const Touch &touch, double fraction) {
        const double start = touch.at * Rate / 1000;
        if (start < 0) return; // a tooth of a ratchet can come before the sound begins
        // Half a sine wave, scaled by 2 / width so that a soft touch pushes about as much in total
        // as a hard one. The fraction in `start` keeps timing finer than one sample.
        for (size_t i = size_t(std::ceil(start)); i < start + width && i < length; ++i)
            force[i] += fraction * touch.force * std::sin(M_PI * (double(i) - start) / width) * 2 / width;
    };

    Samples sum(length);
    for (const Mode &mode : body.modes) {
        Samples force(length);
        const double towards = sign(); // the listener or away, while it swings the first time
        for (const Touch &touch : touches) push(force, touch, towards * mode.gain * between(0.3, 1));
        // After mode.ring seconds r has been multiplied ring * Rate times, which leaves 0.001, or
        // 60 dB less. It must stay below 1, or the tone would never fade.
        const double r = std::pow(0.001, 1 / (mode.ring * Rate)), w = 2 * M_PI * mode.hz / Rate;
        double y1 = 0, y2 = 0;
        for (size_t i = 0; i < length; ++i) {
            const double y = force[i] * std::sin(w) + 2 * r * std::cos(w) * y1 - r * r * y2;
            sum[i] += y;
            y2 = std::exchange(y1, y);
        }
    }
    // The surfaces themselves: a burst of everything, gone within a millisecond or two.
    Samples scratch(length);
    const double fade = std::exp(-1000 / (0.4 + 0.8 * body.softness) / Rate);
    for (const Touch &touch : touches) {
        double level = 3.5 * std::abs(touch.force);
        for (size_t i = samplesIn(touch.at); i < length && level > 1e-4; ++i, level *= fade) scratch[i] += level * noise();
    }
    return sum + highPass(lowPass(scratch, 0.9 * Rate / width), 400);
}

// --- shots ---

Samples Synth::roar(double ms, double lo, double hi)
{
    Samples samples(samplesIn(7 * ms));
    for (size_t i = 0; i < samples.size(); ++i) {
        const double t = double(i) / Rate * 1000;
        samples[i] = noise() * std::exp(-t / ms) * std::min(1.0, t / 0.4);
    }
    return highPass(lowPass(samples, hi), lo) * std::sqrt(Rate / 2 / hi); // as strong, however narrow
}

Samples Synth::shot(const Shot &shot)
{
    Samples wave(samplesIn(250));
    for (size_t i = 0; i < wave.size(); ++i) { // pressure, then the suction behind it
        const double t = double(i) / Rate * 1000 / shot.blast;
        // Crosses zero at t = 1, that is after `blast` ms, and is deepest at t = 2 with about
        // -0.27. The first three samples climb by thirds.
        wave[i] = 2 * (1 - t) * std::exp(-t) * std::min(1.0, (double(i) + 1) / 3);
    }
    for (size_t i = 0; i < wave.size(); ++i) { // falls in pitch, as everything does that was pushed too far
        // As hz falls while it is multiplied by t, the heard pitch drops faster than hz: from 2.2
        // times boom to boom itself after 12 ms, where hz is still 1.44 times boom.
        const double t = double(i) / Rate, hz = shot.boom * (1 + 1.2 * std::exp(-t / 0.012));
        wave[i] += 0.6 * shot.weight * std::sin(2 * M_PI * hz * t) * std::exp(-t / 0.03) * std::min(1.0, t / 0.001);
    }
    // Twelve samples that fall from positive to negative, added 1.5 to 2.5 ms after the wave
    // begins. They fit without a check because the wave is 12000 samples long.
    const size_t crack = samplesIn(0.25), ahead = samplesIn(between(1.5, 2.5));
    for (size_t i = 0; i < crack; ++i) wave[ahead + i] += 1.5 * shot.crack * (1 - 2 * double(i) / double(crack));

    Samples direct = wave + roar(shot.gas, 900, shot.bright) * 1.3 + roar(2.5 * shot.gas, 220, 1400) * 1.1 +
                     roar(4 * shot.gas, shot.boom / 2, 3 * shot.boom) * 0.7 * shot.weight;
    for (double &sample : direct) // ear and microphone give up before the shot does: that is what makes it loud
        sample = std::tanh(1.5 * sample);
    return room(direct, shot.tail, shot.wet);
}

Samples Synth::muffledShot(double gas, double bright, double tail)
{
    Samples puff = roar(gas, 300, bright) + roar(3 * gas, 90, 600) * 0.5;
    for (double &sample : puff) sample = std::tanh(sample);
    return room(puff, tail, 0.12);
}

// --- rooms ---

// A few walls one by one, then all of them at once. High tones are lost on the way.
Samples Synth::room(const Samples &dry, double ring, double wet)
{
    Samples answer(size_t(ring * Rate));
    double bright = 0;
    for (size_t i = 0; i < answer.size(); ++i) {
        // `open` shrinks from 0.58 to about 0.06, which lets fewer high tones through as time
        // passes; dividing by its root below gives back the strength lost that way.
        const double t = double(i) / Rate, open = 0.55 * std::exp(-3 * t / ring) + 0.03;
        bright += open * (noise() - bright);
        answer[i] = bright / std::sqrt(open) * std::pow(0.001, t / ring) * std::min(1.0, t / 0.015) * 0.05;
    }
    // These are written without a bounds check. The latest can fall at 26.5 ms, so `ring` has to
    // be longer than that.
    for (double ms : {2.1, 4.7, 7.9, 11.3, 17.9, 24.1})
        answer[samplesIn(ms * between(0.9, 1.1))] += between(0.25, 0.5) * sign() * std::exp(-ms / 20);

    Samples heard(dry.size() + answer.size());
    for (size_t i = 0; i < dry.size(); ++i) {
        heard[i] += dry[i];
        // Each sample that is not near silence starts the whole answer anew, which costs dry times
        // answer steps; the threshold saves the rest.
        if (const double push = wet * dry[i]; std::abs(push) > 1e-7)
            for (size_t k = 0; k < answer.size(); ++k) heard[i + k] += push * answer[k];
    }
    return heard;
}

// --- samples ---

Samples operator*(Samples samples, double gain)
{
    for (double &sample : samples) sample *= gain;
    return samples;
}

Samples operator+(Samples a, const Samples &b)
{
    a.resize(std::max(a.size(), b.size()));
    for (size_t i = 0; i < b.size(); ++i) a[i] += b[i];
    return a;
}

Samples later(double ms, Samples samples)
{
    samples.insert(samples.begin(), samplesIn(ms), 0);
    return samples;
}

Samples lowPass(Samples samples, double hz)
{
    const double open = 1 - std::exp(-2 * M_PI * hz / Rate);
    double a = 0, b = 0;
    for (double &sample : samples) {
        a += open * (sample - a);
        b += open * (a - b);
        sample = b;
    }
    return samples;
}

Samples highPass(Samples samples, double hz) { return samples + lowPass(samples, hz) * -1; }

// How loud the ear finds it, after ITU-R BS.1770 at 48 kHz.
static double loudness(const Samples &samples)
{
    // Each row weighs the input and its two predecessors, then the last two outputs. The numbers
    // hold for 48 kHz only, so another Rate needs others.
    const double filters[][5] = {{1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585},
                                 {1, -2, 1, -1.99004745483398, 0.99007225036621}};
    Samples heard = samples;
    for (const auto &[a, b, c, d, e] : filters) {
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (double &sample : heard) {
            const double x = sample, y = a * x + b * x1 + c * x2 - d * y1 - e * y2;
            x2 = std::exchange(x1, x);
            y2 = std::exchange(y1, y);
            sample = y;
        }
    }
    const size_t window = Rate / 10;
    double energy = 0, most = 0;
    for (size_t i = 0; i < heard.size(); ++i) {
        // Keeps the energy of the last 4800 samples by adding the new one and dropping the oldest.
        // A shorter sound is still divided by the full window, so a steady 50 ms counts 3 dB less
        // than 100 ms.
        energy += heard[i] * heard[i] - (i < window ? 0 : heard[i - window] * heard[i - window]);
        most = std::max(most, energy);
    }
    return -0.691 + 10 * std::log10(most / double(window) + 1e-12);
}

Samples master(Samples samples, double wanted)
{
    samples = highPass(samples, 40); // pressure that stays is not heard, it only takes room
    samples = samples * std::pow(10, (wanted - loudness(samples)) / 20);
    // The curve has slope 1 at 0.6, so it sets in without a kink, and stays within 0.92: 1.24
    // becomes about 0.91. Coming after the gain, it can leave the result slightly below `wanted`.
    for (double &sample : samples) // bends only what would come near the limit
        if (std::abs(sample) > 0.6) sample = std::copysign(0.6 + 0.32 * std::tanh((std::abs(sample) - 0.6) / 0.32), sample);

    constexpr double Silence = 0.0007;
    // Silence throughout leaves an empty result; `fade` is then 0 and the loop below does not run.
    const auto end = std::find_if(samples.rbegin(), samples.rend(), [](double sample) { return std::abs(sample) > Silence; });
    samples.erase(end.base(), samples.end());
    const size_t fade = std::min(samples.size(), samplesIn(10));
    for (size_t i = 0; i < fade; ++i) samples[samples.size() - 1 - i] *= double(i) / double(fade);
    return samples;
}
