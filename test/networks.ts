import { afterEach, expect, it, vi } from 'vitest';
import { page } from '../src/boot/platform/kits.ts';
import { loadChannel } from '../src/channels/loadChannel.ts';
import { host } from '../src/engine/host.ts';
import { wait } from '../src/engine/util/callbacks.ts';
import type { Social } from '../src/features/social/Social.ts';
import { SocialManager } from '../src/features/social/SocialManager.ts';
import { DataLoader } from '../src/framework/core/storage/DataLoader.ts';
import type { Notification } from '../src/framework/ui/views/Notification.ts';
import type { User } from '../src/levels/User.ts';
import { mirvane } from '../src/mirvane.ts';
import { type TestClock, useTestClock } from './clock.ts';
import { usePageStorage } from './pageStorage.ts';
import { useServices } from './services.ts';

/** Who sits at the device, and what he makes of the next dialogue. */
export interface Visitor {
  id: string;
  token: string;
  name: string;
  /** The network knows him from before. */
  isKnown: boolean;
  answer: 'accept' | 'decline' | 'fail';
}

/** A network whose adapter is tried. */
export interface NetworkOnTrial {
  /** The channel's source. */
  source: string;
  /** What the app around the game has put into the page before; others load the script of a kit. */
  isApp?: boolean;
  /** Puts the kit or the app's plug-in into the page. What these have to say at their start goes through `tell`. */
  bring(visitor: Visitor, tell: (answer: () => void) => void): void;
  /** The objects of the page that belong to it. */
  objects: (keyof typeof page)[];
  /** As the game names the visitor "7" whose token is "secret", and proves to the server that it is he. */
  id: string;
  token: string;
  /** Whoever opens its page is known there, or never will be. */
  hasNoSignIn?: boolean;
  /** Milliseconds that its app may take to answer. */
  patience?: number;
  /** The address of its page says who plays, whatever becomes of the kit. */
  isNamedInAddress?: boolean;
  /** "Skip Miller", as the network writes him. */
  name?: string;
  /** It has guests and players, but tells nothing of them. */
  hasNoProfiles?: boolean;
  /** How the server hears of guests. */
  guestToken?: string;
  /** What a portal writes into the address of the game's page. */
  address?(visitor: Visitor): Record<string, string>;
  /** Answers for the game's server. */
  serve?(visitor: Visitor, path: string, data: Record<string, unknown>): unknown;
  /** The player's records of before. */
  store?(visitor: Visitor): void;
}

type KitState = 'there' | 'late' | 'missing' | 'silent';
const KIT_STATES: readonly KitState[] = ['there', 'late', 'missing', 'silent'];
/** Milliseconds: a kit that takes this long is asked for again. */
const LATE = 35_000;

/** The player, as far as networks ask about him. */
export class NewPlayer {
  id = '__made_up';
  haveTmpId = () => this.id.startsWith('__');
  haveDeviceId = () => false;
  getProgress = () => 0;
  setLoggedIn(): void {}
  setChannel(): void {}
  calcIdfa(): void {}
  setId(value: string): void {
    this.id = value;
  }
}

/** Kits answer through promises, too. */
export async function pass(clock: TestClock, milliseconds: number): Promise<void> {
  for (let left = milliseconds; left > 0; left -= 1000) {
    clock.advance(Math.min(left, 1000));
    await new Promise((done) => setImmediate(done));
  }
}

/** The server answers, or the request ends by itself. */
function useServer({ serve }: NetworkOnTrial, visitor: Visitor, state: KitState): void {
  const isLost = state === 'missing' || state === 'silent';
  const answer: typeof mirvane.restClient.get = (path, data = {}, onSuccess, onFailure) => {
    const end = () => {
      if (!serve || isLost) onFailure?.({ status: 0, statusText: 'timeout', responseText: '' });
      else onSuccess?.(serve(visitor, path, data as Record<string, unknown>));
    };
    host.setTimeout(end, state === 'there' ? 100 : 10_000);
  };
  Object.assign(mirvane.restClient, { get: answer, post: answer });
}

/** Scripts that the game puts into the page come, or not. */
function useScripts(state: KitState, bring: () => void): void {
  const load = (script: { onload(): void; onerror(): void }) => {
    const arrive = () => {
      bring();
      script.onload();
    };
    host.setTimeout(state === 'missing' ? () => script.onerror() : arrive, state === 'late' ? LATE : 0);
  };
  const createElement = () => ({ style: {}, setAttribute() {}, append() {}, remove() {} });
  const body = { appendChild: load, append() {}, prepend() {} };
  const page = { createElement, body, documentElement: {}, getElementById: () => null };
  vi.stubGlobal('document', Object.assign(new EventTarget(), page));
  vi.stubGlobal('window', Object.assign(new EventTarget(), { innerHeight: 600, outerHeight: 900 }));
}

/** A new player has opened the network's page. */
export async function visitNetwork(
  network: NetworkOnTrial,
  visitor: Visitor,
  state: KitState = 'there',
): Promise<{ social: Social; clock: TestClock; onStarted: () => void }> {
  const clock = useTestClock();
  vi.unstubAllGlobals();
  usePageStorage();
  for (const name of network.objects) delete page[name];
  const search = `?${new URLSearchParams(network.address?.(visitor))}`;
  const address = { host: 'game.test', origin: 'https://game.test', href: `https://game.test/${search}` };
  vi.stubGlobal('history', { state: null });
  vi.stubGlobal('location', { ...address, search, reload() {} });
  const tell = (answer: () => void) => {
    if (state !== 'silent')
      host.setTimeout(answer, network.isApp && state === 'late' ? (network.patience ?? LATE) : 0);
  };
  const bring = () => network.bring(visitor, tell);
  if (network.isApp && state !== 'missing') bring();
  useServices(network.source, {
    notification: { create: vi.fn() } as unknown as Notification,
    user: new NewPlayer() as Partial<User> as User,
    loaderScene: { whenLoaded: (callback: () => void) => callback() } as typeof mirvane.loaderScene,
    bundleLoader: { isLoaded: () => false } as unknown as typeof mirvane.bundleLoader,
    meta: { isFocused: () => true } as typeof mirvane.meta,
  });
  mirvane.config.privateKey = 'private';
  useServer(network, visitor, state);
  DataLoader.init();
  network.store?.(visitor);
  if (!network.isApp) useScripts(state, bring);
  mirvane.channel = await loadChannel(network.source);
  mirvane.social = SocialManager.create();
  const onStarted = vi.fn();
  const goOn = wait(2, onStarted);
  mirvane.platform.initialize(goOn);
  mirvane.social.initialize(goOn);
  return { social: mirvane.social, clock, onStarted };
}

const identify = (social: Social) => [social.isLoggedIn(), social.getUserID(), social.getAccessToken()];

/** Whatever becomes of the kit and of the player's sign-in, the game goes on and knows who plays. */
export function itKnowsPlayers(name: string, network: NetworkOnTrial): void {
  const visitor: Visitor = {
    id: '7',
    token: 'secret',
    name: 'Skip Miller',
    isKnown: false,
    answer: 'accept',
  };
  const known = [true, network.id, network.token];
  const unknown = [false, undefined, network.guestToken];

  afterEach(() => {
    const printed = vi
      .mocked(console.log)
      .mock.calls.flat()
      .map((part) => JSON.stringify(part));
    expect(printed.join()).not.toContain('secret');
    vi.unstubAllGlobals();
  });

  it.each(KIT_STATES)(`${name} lets the game start when its kit is %s`, async (state) => {
    for (const isKnown of [true, false]) {
      const { social, clock, onStarted } = await visitNetwork(network, { ...visitor, isKnown }, state);
      await pass(clock, 101_000);
      expect(onStarted).toHaveBeenCalledOnce();
      const isThere = state === 'there' || state === 'late' || network.isNamedInAddress;
      const isFound = isKnown && isThere;
      expect(identify(social)).toEqual(isFound ? known : unknown);
    }
  });

  it.skipIf(network.hasNoProfiles)(`${name} tells who plays`, async () => {
    const { social, clock } = await visitNetwork(network, { ...visitor, isKnown: true });
    await pass(clock, 2000);
    const onPerson = vi.fn();
    social.aboutMe(onPerson);
    await pass(clock, 2000);
    expect(onPerson).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ name: network.name ?? 'Skip Miller' }),
    );
  });

  if (network.hasNoSignIn) return;

  it(`${name} signs in whoever accepts, and leaves everything as it is for others`, async () => {
    const guest = { ...visitor };
    const { clock } = await visitNetwork(network, guest);
    await pass(clock, 2000);
    const signIn = async (answer: Visitor['answer']) => {
      guest.answer = answer;
      const log: string[] = [];
      mirvane.social.login(
        () => log.push('in'),
        () => log.push('out'),
      );
      await pass(clock, 2000);
      return [...log, mirvane.user.id];
    };
    expect([await signIn('decline'), await signIn('fail')]).toEqual([
      ['out', '__made_up'],
      ['out', '__made_up'],
    ]);
    expect(await signIn('accept')).toEqual(['in', network.id]);
    Object.assign(guest, { id: '8', token: 'other' });
    expect(await signIn('decline')).toEqual(['out', network.id]);
    expect(identify(mirvane.social)).toEqual(known);
  });
}
