"""Brings a sound to its loudness (LUFS, after ITU-R BS.1770) without clipping."""
import numpy as np
from scipy.ndimage import minimum_filter1d, uniform_filter1d
from scipy.signal import butter, lfilter, sosfilt

RATE = 44100
CEILING = 0.82  # leaves room for what the compression adds to the peaks


def weighted(sound):
    """Boosts and cuts as the ear does: a high shelf of 4 dB, then a high-pass at 38 Hz."""
    gain, turn = 10 ** (4 / 40), 2 * np.pi * 1682 / RATE
    alpha, cosine, root = np.sin(turn) / 2 * np.sqrt(2), np.cos(turn), 2 * np.sqrt(gain)
    b = [gain * (gain + 1 + (gain - 1) * cosine + root * alpha), -2 * gain * (gain - 1 + (gain + 1) * cosine),
         gain * (gain + 1 + (gain - 1) * cosine - root * alpha)]
    a = [gain + 1 - (gain - 1) * cosine + root * alpha, 2 * (gain - 1 - (gain + 1) * cosine),
         gain + 1 - (gain - 1) * cosine - root * alpha]
    slope = butter(1, 38, "highpass", fs=RATE, output="sos")
    return sosfilt(np.concatenate([slope, slope]), lfilter(b, a, sound, axis=0), axis=0)


def loudness(sound):
    block = round(0.4 * RATE)
    squares = np.pad(weighted(sound) ** 2, ((0, max(0, block - len(sound))), (0, 0))).sum(axis=1)
    sums = np.concatenate([[0], np.cumsum(squares)])
    starts = np.arange(0, len(squares) - block + 1, block // 4)
    power = (sums[starts + block] - sums[starts]) / block
    power = power[power > 10 ** (-6.93)]
    power = power[power > power.mean() / 10]
    return -0.691 + 10 * np.log10(power.mean())


def limited(sound, loop):
    """Turns the loudest moments down smoothly; a loop's end and beginning are treated as neighbours."""
    window, edges = round(0.004 * RATE), "wrap" if loop else "nearest"
    needed = np.minimum(1, CEILING / np.maximum(np.abs(sound).max(axis=1), 1e-9))
    gain = uniform_filter1d(minimum_filter1d(needed, 2 * window + 1, mode=edges), window, mode=edges)
    return sound * gain[:, None]


def mastered(sound, target, loop=False):
    if not loop:
        sound = trimmed(sound)
    result, gain = sound, 1.0
    for _ in range(4):  # limiting costs a little loudness: make up for it
        gain *= 10 ** ((target - loudness(result)) / 20)
        result = limited(sound * gain, loop)
    return result


def trimmed(sound):
    """Without the silence around it, and with a short fade at the end."""
    level = np.abs(sound).max(axis=1)
    heard = np.nonzero(level > level.max() / 200)[0]
    sound = sound[heard[0]:heard[-1] + 1].copy()
    fade = min(len(sound) // 4, round(0.15 * RATE))
    sound[-fade:] *= np.linspace(1, 0, fade)[:, None] ** 2
    return sound
