"""The sounds that no instrument plays. Each recipe returns two columns of samples; loudness is set afterwards."""
import numpy as np
from scipy.signal import butter, fftconvolve, lfilter, sosfilt

from mastering import RATE


def clock(seconds):
    return np.arange(round(seconds * RATE)) / RATE


def glide(seconds, *points):
    """A curve through (share of the length, value) points, eased."""
    at, values = zip(*points)
    share = np.linspace(0, 1, round(seconds * RATE))
    step = np.clip(np.searchsorted(at, share, "right") - 1, 0, len(at) - 2)
    at, values = np.array(at, float), np.array(values, float)
    part = (share - at[step]) / (at[step + 1] - at[step])
    return values[step] + (values[step + 1] - values[step]) * part * part * (3 - 2 * part)


def tone(frequency):
    return np.sin(2 * np.pi * np.cumsum(frequency) / RATE)


def saw(frequency):
    phase = np.cumsum(frequency) / RATE
    return 2 * (phase % 1) - 1


def band(sound, low, high, order=2):
    return sosfilt(butter(order, [low, high], "bandpass", fs=RATE, output="sos"), sound)


def moving_band(sound, frequency, width):
    """A band-pass whose centre (Hz, one value a sample) moves."""
    result, low, mid = np.empty(len(sound)), 0.0, 0.0
    for n, (value, g) in enumerate(zip(sound, np.tan(np.pi * frequency / RATE))):
        high = (value - low - (width + g) * mid) / (1 + g * (g + width))
        mid_now = g * high + mid
        low_now = g * mid_now + low
        mid, low = g * high + mid_now, g * mid_now + low_now
        result[n] = mid_now * width
    return result


def place(sound, pan=0.0):
    """Mono to stereo; pan from -1 (left) to 1 (right)."""
    angle = (pan + 1) * np.pi / 4
    return np.outer(sound, [np.cos(angle), np.sin(angle)])


def add(target, sound, at):
    start = round(at * RATE)
    sound = sound[:max(0, len(target) - start)]
    target[start:start + len(sound)] += sound


def room(sound, seconds, share, chance):
    """A simple hall: a fading, darkening echo, different on both sides."""
    t = clock(seconds)
    echo = chance.standard_normal((len(t), 2)) * np.exp(-6.9 * t / seconds)[:, None]
    echo = lfilter([0.35], [1, -0.65], echo, axis=0) * np.minimum(1, t / 0.012)[:, None]
    echo /= np.sqrt((echo ** 2).sum(axis=0))
    wet = np.stack([fftconvolve(sound[:, side], echo[:, side]) for side in (0, 1)], axis=1)
    wet[:len(sound)] = wet[:len(sound)] * share + sound * (1 - share)
    wet[len(sound):] *= share
    return wet


def hands(chance):
    """One clap of one pair of hands: the slap, then the air between the palms."""
    t = clock(0.09)
    hollow = chance.uniform(700, 1700)
    noise = chance.standard_normal(len(t))
    slap = band(noise, 1500, chance.uniform(5000, 9000), 1) * np.exp(-t / chance.uniform(0.002, 0.004))
    palms = band(noise, hollow * 0.75, hollow * 1.3) * np.exp(-t / chance.uniform(0.007, 0.014))
    return (slap + 2.2 * palms) * np.minimum(1, t / 0.0004)


def applause(people, seconds, chance, eager=0.15, depth=5):
    """Everybody claps at an own pace, from an own seat, joins in and stops when it suits them."""
    result = np.zeros((round((seconds + 0.3) * RATE), 2))
    for _ in range(people):
        distance = 1 + depth * chance.uniform() ** 0.7
        pan, pace = chance.uniform(-0.9, 0.9), chance.uniform(0.17, 0.27)
        claps = [hands(chance) for _ in range(3)]
        at = chance.uniform(0, pace) + chance.exponential(eager)
        end = seconds - abs(chance.normal(0, seconds * 0.22))
        while at < end:
            fading = min(1, 0.25 + (end - at) / (seconds * 0.35))
            strength = chance.uniform(0.6, 1) * fading / distance
            add(result, place(claps[chance.integers(3)] * strength, pan), at)
            at += pace * chance.normal(1, 0.07)
    return result


def voice(seconds, pitch, chance):
    """One person shouting for joy, somewhere between "é" and "a"."""
    top = pitch * chance.uniform(1.25, 1.6)
    melody = glide(seconds, (0, pitch), (chance.uniform(0.1, 0.25), top), (0.6, top * 0.95), (1, pitch * 0.8))
    shake = band(chance.standard_normal(len(melody)), 3, 9, 1)
    source = saw(melody * (1 + 0.03 * shake / np.abs(shake).max())) + 0.25 * chance.standard_normal(len(melody))
    open_mouth = chance.uniform(0, 1)
    result = np.zeros(len(source))
    for formant, gain in ((450 + 350 * open_mouth, 1), (1900 - 600 * open_mouth, 0.6), (2700, 0.3)):
        result += gain * band(source, formant * 0.88, formant * 1.13, 1)
    return result * glide(seconds, (0, 0), (0.03, 1), (0.5, 0.8), (1, 0))


def clap_court():
    """A dozen people close by."""
    chance = np.random.default_rng(11)
    return room(applause(14, 1.7, chance, 0.05, 1.2), 0.5, 0.2, chance)


def clap_audotorium_court():
    """A full hall."""
    chance = np.random.default_rng(12)
    return room(applause(70, 2.5, chance), 1.3, 0.3, chance)


def foule_football_court():
    """The stand jumps up: voices, some clapping, two whistles."""
    chance = np.random.default_rng(13)
    result = 0.8 * applause(45, 2.6, chance, 0.4)
    for _ in range(90):
        length, pitch = chance.uniform(1.2, 2.3), chance.choice([130, 165, 260]) * chance.uniform(0.85, 1.25)
        shout = voice(length, pitch, chance) * chance.uniform(0.1, 0.45)
        add(result, place(shout, chance.uniform(-0.9, 0.9)), abs(chance.normal(0, 0.09)))
    for at, pan, high in ((0.35, -0.6, 2900), (1.05, 0.5, 2500)):
        whistle = tone(glide(0.5, (0, high * 0.7), (0.3, high), (0.7, high * 0.95), (1, high * 0.65)))
        add(result, place(whistle * glide(0.5, (0, 0), (0.15, 0.22), (0.8, 0.16), (1, 0)), pan), at)
    return room(result, 1.4, 0.4, chance)


def kitchen_timer_counts_down():
    """Five seconds of ticking, hurrying for the last two, then the bell."""
    chance = np.random.default_rng(14)
    result = np.zeros((round(5.7 * RATE), 2))

    def tick(pitch, strength):
        t = clock(0.05)
        sound = sum(gain * np.sin(2 * np.pi * pitch * ratio * t) * np.exp(-t / fade)
                    for ratio, gain, fade in ((1, 1, 0.007), (1.58, 0.7, 0.005), (2.71, 0.5, 0.003)))
        click = band(chance.standard_normal(len(t)), 2500, 9000, 1) * np.exp(-t / 0.0012)
        return place((sound + click) * np.minimum(1, t / 0.0003) * strength, 0.08 if pitch > 1800 else -0.08)

    times = list(np.arange(0, 3, 0.25)) + list(np.arange(3, 5, 0.125))
    for number, at in enumerate(times):
        add(result, tick(2100 if number % 2 == 0 else 1650, 1.0 if at % 1 == 0 else 0.65), at)
    t = clock(0.65)
    for blow in range(7):
        bell = sum(gain * np.sin(2 * np.pi * pitch * t) * np.exp(-t / fade)
                   for pitch, gain, fade in ((2093, 1, 0.16), (2110, 0.5, 0.14), (4950, 0.45, 0.07), (8300, 0.2, 0.03)))
        add(result, place(bell * np.minimum(1, t / 0.0005) * 0.2, 0), 5 + blow * 0.045)
    return result


def bubble(start, end, seconds=0.15):
    """A round pop: a short tone that glides to its note, with a soft touch at its beginning."""
    t, pitch = clock(seconds), glide(seconds, (0, start), (0.15, end), (1, end))
    overtones = ((1, 0.6, 0.25), (2, 1, 0.22), (3, 0.4, 0.15), (4, 0.15, 0.1))  # a phone has no lower notes
    body = sum(gain * tone(ratio * pitch) * np.exp(-t / (seconds * fade)) for ratio, gain, fade in overtones)
    return place(body * np.minimum(1, t / 0.002) * glide(seconds, (0, 1), (0.8, 1), (1, 0)))


DO = 523.25


def shortpop():
    """Something pops up. The game raises it when several things do so in a row."""
    return bubble(DO * 0.65, DO)


def pop2():
    """Something goes away: the same pop, downwards."""
    return bubble(DO * 2, DO * 0.75)


def slide1():
    """A panel glides past on air."""
    chance = np.random.default_rng(15)
    seconds = 0.5
    air = moving_band(chance.standard_normal(round(seconds * RATE)),
                      glide(seconds, (0, 500), (0.45, 3200), (1, 900)), 0.7)
    air *= glide(seconds, (0, 0), (0.35, 1), (1, 0))
    hum = tone(glide(seconds, (0, 260), (0.5, 520), (1, 390))) * glide(seconds, (0, 0), (0.35, 0.12), (1, 0))
    side = glide(seconds, (0, 0.25), (1, 0.75)) * np.pi / 2
    return np.stack([(air + hum) * np.cos(side), (air + hum) * np.sin(side)], axis=1)


def oowee_fi():
    """A little creature says "ou-oui", and means no."""
    seconds = 0.5
    pitch = glide(seconds, (0, 290), (0.3, 350), (0.45, 330), (0.6, 470), (1, 250))
    source = saw(pitch) - 0.5 * saw(pitch * 1.003)
    mouth = glide(seconds, (0, 650), (0.42, 700), (0.65, 2200), (1, 1500))
    sound = 0.5 * moving_band(source, np.full(len(source), 380.0), 0.35) + 1.3 * moving_band(source, mouth, 0.25)
    return place(sound * glide(seconds, (0, 0), (0.12, 1), (0.42, 0.55), (0.6, 1), (1, 0)))


EFFECTS = {
    "clap_court": clap_court,
    "clap audotorium court": clap_audotorium_court,
    "foule football court": foule_football_court,
    "kitchen_timer_counts_down": kitchen_timer_counts_down,
    "shortpop": shortpop,
    "pop2": pop2,
    "Slide1": slide1,
    "oowee fi": oowee_fi,
}
