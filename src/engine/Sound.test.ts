/*
 * Checks that a music track whose playback was refused is started again by the next press, on a
 * new audio element. Small stubs replace the browser, and the listeners the engine registers for a
 * mouse press are kept so that the test can call them itself. Each press resumes the context, and
 * the track is started once that promise has settled, hence the polling.
 */
import { expect, it, vi } from 'vitest';
import { loader } from './Loader.ts';
import { Sound } from './Sound.ts';

it('starts music that has failed anew at the next press', async () => {
  const presses: (() => void)[] = [];
  const node = { connect() {}, gain: { value: 1 } };
  class Context {
    state = 'running';
    destination = {};
    createGain = () => node;
    createMediaElementSource = () => node;
    resume = async () => {};
  }
  const elements: { play(): Promise<void> }[] = [];
  const createElement = () => {
    // Fixed when the element is made: the first one refuses to play, later ones agree.
    const isFirst = elements.length === 0;
    const play = vi.fn(() => (isFirst ? Promise.reject(new Error('no')) : Promise.resolve()));
    elements.push({ play });
    return { paused: true, play, pause() {}, removeAttribute() {}, load() {} };
  };
  vi.stubGlobal('AudioContext', Context);
  vi.stubGlobal('navigator', {});
  vi.stubGlobal('document', { createElement, addEventListener() {}, visibilityState: 'visible' });
  vi.stubGlobal('window', {
    addEventListener: (event: string, listener: () => void) =>
      event === 'mousedown' && presses.push(listener),
  });
  loader.put('track.mp3', { file: new Blob() });
  const sound = new Sound().start();
  const onPlay = vi.spyOn(sound, 'onPlay');
  sound.playMusic('track.mp3', true);
  for (let press = 1; press <= 2; press++) {
    for (const listener of presses) listener();
    await expect.poll(() => elements).toHaveLength(press);
    expect(elements[press - 1]!.play).toHaveBeenCalled();
    // Gives the refusal time to reach its handler, which drops the failed element; a press before
    // that would find the old one still in place.
    await Promise.resolve();
  }
  // Both attempts are told, since the engine does not wait for playback to succeed.
  expect(onPlay.mock.calls).toEqual([['track.mp3'], ['track.mp3']]);
  vi.unstubAllGlobals();
});
