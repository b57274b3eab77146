/*
 * Tests Audio on top of an engine that makes no sound but writes down what it is told: a url for a
 * start, a number for a volume and a stop. Each test acts on audio, then empties the log with
 * taken and compares it. Two clocks are at work: the test clock decides whether a sound comes too
 * soon, while frames drives the timers of the fades. The last test leaves Audio aside and looks at
 * what WebViewAudioEngine sends to the app.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { system } from '../../boot/native/system.ts';
import { page } from '../../boot/platform/kits.ts';
import { useManifest } from '../../boot/resources/bundles.ts';
import { url } from '../../boot/resources/links.ts';
import { director } from '../../engine/Director.ts';
import { loader } from '../../engine/Loader.ts';
import type { AudioEngine, PlayingEffect } from '../../engine/Sound.ts';
import { mirvane } from '../../mirvane.ts';
import { Timeouts } from '../ui/time/Timeouts.ts';
import { Audio } from './Audio.ts';
import { Settings } from './Settings.ts';
import { WebViewAudioEngine } from './WebViewAudioEngine.ts';

let clock: TestClock;
let log: unknown[];
let audio: Audio;

// The services have to be there before Audio starts, as it listens to the event bus of mirvane.
// Only two files are loaded; late.mp3 is missing on purpose, and tests that load it release it
// again.
beforeEach(() => {
  clock = useTestClock();
  useServices('ravave', { settings: new Settings(), timeouts: new Timeouts() });
  log = [];
  const engine: AudioEngine = {
    playMusic: (url) => log.push(url),
    stopMusic: () => log.push('stop'),
    setMusicVolume: (volume) => log.push(volume),
    getMusicVolume: () => 1,
    canChangeMusicVolume: () => true,
    playEffect: (url) => {
      log.push(url);
      let isPlaying = true;
      // Such an effect never ends by itself, only by stopEffect. The limit on equal sounds can be
      // tested because of this.
      return { url, startPlaying: 0, isPlaying: () => isPlaying, stop: () => (isPlaying = false) };
    },
    stopEffect: (effect) => {
      (effect as PlayingEffect & { stop(): void }).stop();
      log.push(`stop ${effect.url}`);
    },
    stopAllEffects: () => {},
  };
  audio = new Audio(engine).start();
  mirvane.audio = audio;
  loader.put('song.mp3', {});
  loader.put('click.mp3', {});
});

/**
 * Empties the log as it reads it, so each check sees only what happened since the one before.
 */
function taken(): unknown[] {
  return log.splice(0);
}

function frames(count: number): void {
  // One update of 0.02 seconds is as long as one step of a fade, 20 milliseconds.
  for (let i = 0; i < count; i++) mirvane.timeouts.update(0.02);
}

it('plays the disk while nothing speaks against it', () => {
  audio.insertDisk('song.mp3');
  // Inserting a disk first sets the volume back to 1, which is logged too, so only the last entry
  // is checked.
  expect(taken().at(-1)).toBe('song.mp3');
  for (const [off, on] of [
    [() => audio.mute(), () => audio.unmute()],
    [() => director.pause(), () => director.resume()],
    [() => toggle(), () => toggle()],
  ]) {
    off!();
    expect(taken()).toEqual(['stop']);
    on!();
    expect(taken()).toEqual(['song.mp3']);
  }
  // The file has not come yet, so nothing starts until onSoundsLoaded names it.
  audio.insertDisk('late.mp3');
  taken();
  loader.put('late.mp3', {});
  audio.onSoundsLoaded(['late.mp3']);
  expect(taken()).toEqual(['late.mp3']);
  loader.release('late.mp3');
});

function toggle(): void {
  // Audio does not watch this setting but reads it in onChangeMusic, which therefore has to be
  // called.
  mirvane.settings.music = !mirvane.settings.music;
  audio.onChangeMusic();
}

it('lets what loops be heard whenever sounds may be, and one after another where they are alike', () => {
  const [first, second] = [1, 2].map(() => audio.playSound('click.mp3', { loop: true }));
  // The second handle is registered but silent: its start falls within the throttle of the first.
  expect(taken()).toEqual(['click.mp3']);
  for (const [off, on] of [
    [() => audio.mute(), () => audio.unmute()],
    [() => director.pause(), () => director.resume()],
    [() => mirvane.settings.toggleSound(), () => mirvane.settings.toggleSound()],
  ]) {
    off!();
    // The engine is also told to stop the music in some of these cases, so the log may hold more
    // than this entry.
    expect(taken()).toContain('stop click.mp3');
    on!();
    expect(taken()).toContain('click.mp3');
  }
  audio.stopSound(first);
  // As soon as the first falls silent, the second takes its turn.
  expect(taken()).toEqual(['stop click.mp3', 'click.mp3']);
  audio.mute();
  taken();
  // It ends while nothing is heard.
  audio.stopSound(second);
  const late = audio.playSound('late.mp3', { loop: true });
  audio.unmute();
  // The second was stopped while muted and must not come back, and late.mp3 is not loaded. Only
  // the music, without a disk, is told to stop.
  expect(taken()).toEqual(['stop']);
  loader.put('late.mp3', {});
  audio.onSoundsLoaded(['late.mp3']);
  audio.stopSound(late);
  expect(taken()).toEqual(['late.mp3', 'stop late.mp3']);
  loader.release('late.mp3');
});

it('fades in steps and takes the disk out at the end', () => {
  audio.insertDisk('song.mp3');
  taken();
  audio.fadeOut(0.1);
  frames(5);
  // 0.1 seconds make 5 steps of 0.2. Each result is rounded down to thousandths, and 0.6 - 0.2 is
  // slightly below 0.4 in floating point, hence 0.399. The last step would give -0.001 and is held
  // at 0. Then the disk is ejected, which sets the volume to 1 again before the stop.
  expect(taken()).toEqual([1, 0.8, 0.6, 0.399, 0.199, 0, 1, 'stop']);
  audio.insertDisk('song.mp3');
  audio.fadeIn(0.4);
  frames(30);
  // The fade takes 20 steps, so 30 frames are more than enough. Rounding down leaves 0.999, and
  // the disk stays in.
  expect([audio.volume, audio.disk]).toEqual([0.999, 'song.mp3']);
});

it('does not start a sound again too soon', () => {
  const play = (throttle?: number) => audio.playSound('click.mp3', { throttle }) !== undefined;
  expect(play()).toBe(true);
  clock.advance(100);
  // 100 milliseconds are less than the usual 250, so the first call is refused. A throttle of 0
  // lifts the limit.
  expect([play(), play(0)]).toEqual([false, true]);
  clock.advance(300);
  expect(play()).toBe(true);
  expect(audio.playSound('missing.mp3')).toBeUndefined();
  mirvane.settings.sound = false;
  clock.advance(300);
  expect(play()).toBe(false);
});

it('lets only a few of the same sound ring at once', () => {
  const started = [0, 1, 2, 3].map(() => {
    clock.advance(300);
    return audio.playSound('click.mp3') !== undefined;
  });
  // The calls are 300 milliseconds apart, so it is not the throttle that refuses the fourth but
  // the three that still sound.
  expect(started).toEqual([true, true, true, false]);
});

it('plays a sound in each of its ways', () => {
  const urls = { hit: 'hit.mp3', 'hit~1': 'hit1.mp3', 'hit~2': 'hit2.mp3' };
  for (const file of Object.values(urls)) loader.put(file, {});
  useManifest({ merge: { urls } }, { resolutions: {} } as never);
  for (let i = 0; i < 3; i++) {
    // The throttle counts by link, not by file. Without this pause the second variant would be
    // refused, although it is another file.
    clock.advance(300);
    audio.playSound(url('merge', 'hit'));
  }
  expect(taken()).toEqual(Object.values(urls));
});

it('sends the app one batch for each pass of the main loop', () => {
  const sendBatch = vi.fn();
  page.AudioPlugin = { sendBatch };
  expect(WebViewAudioEngine.IsApplicable()).toBe(true);
  system.isNativeFlight = true;
  expect(WebViewAudioEngine.IsApplicable()).toBe(false);
  const engine = new WebViewAudioEngine();
  engine.playMusic('song.mp3', true);
  const effect = engine.playEffect('click.mp3', false)!;
  engine.setMusicVolume(1.7);
  engine.stopEffect(effect);
  // What was asked since the last pass goes out now, as a single batch.
  clock.advance(0);
  engine.setMusicVolume(Number.NaN);
  clock.advance(0);
  page.AudioPlugin = undefined;
  // The effect was stopped before the batch left, so its start is not sent at all. The volume 1.7
  // is cut to 1, and NaN becomes 1 as well.
  expect(sendBatch.mock.calls.map(([batch]) => JSON.parse(batch))).toEqual([
    [
      { action: 'playMusic', url: 'song.mp3', loop: true },
      { action: 'stopEffect', url: 'click.mp3' },
      { action: 'setMusicVolume', volume: 1 },
    ],
    [{ action: 'setMusicVolume', volume: 1 }],
  ]);
  // Nothing but the clock moves between these two checks, so for this engine an effect counts as
  // over once its time has passed.
  expect(effect.isPlaying()).toBe(true);
  clock.advance(1000);
  expect(effect.isPlaying()).toBe(false);
});
