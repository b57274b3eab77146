import { engineHooks } from '../../engine/hooks.ts';
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import { getRequestParameters } from '../../engine/util/page.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { system } from '../native/system.ts';
import { Readiness } from './Readiness.ts';
import type { Traits } from './Traits.ts';

/** Who sends the player's local notifications. */
export type PushSender = 'android' | 'ios' | 'windows' | 'server';

export type PlatformClass = abstract new () => Platform;

/** A platform that a page can have. */
export interface ChannelClass {
  new (): Platform;
  readonly source: string;
  readonly traits: Traits;
}

export interface ChannelOptions {
  isNewUser?: boolean;
  /** Name of the query parameter that holds the channel. */
  param?: string;
  /** The query text to search, the page's own by default. */
  source?: string;
}

export interface InvitationData {
  title: string;
  message: string;
  /** What the share sheet should point at. */
  element?: Node;
  /** The path of a picture that goes with it, where the network shows one. */
  image?: string;
}

type VendorElement = HTMLElement & Record<string, (() => Promise<void> | undefined) | undefined>;
type VendorDocument = Document & Record<string, unknown>;

const REQUEST_FULLSCREEN = [
  'requestFullscreen',
  'webkitRequestFullscreen',
  'mozRequestFullScreen',
  'msRequestFullscreen',
];
const EXIT_FULLSCREEN = ['exitFullscreen', 'webkitExitFullscreen', 'mozCancelFullScreen', 'msExitFullscreen'];
const FULLSCREEN_ELEMENT = [
  'fullscreenElement',
  'webkitFullscreenElement',
  'mozFullScreenElement',
  'msFullscreenElement',
];

/** Full-screen requests may be refused; the game then simply stays as it is. */
function attempt(request: () => unknown): void {
  Promise.resolve(request()).catch(() => {});
}

/** The channel through which the player got the game, and what it can do for the game. */
export class Platform extends Readiness {
  /** The channel's code. */
  static readonly source: string = '';

  readonly source: string;
  /** What differs here from other channels. */
  readonly traits: Traits;
  /** The picture of players, where the portal gives all of them the same. */
  readonly avatar?: string;
  /** How many rivals at a time are asked of the server, where its own choice does not do. */
  readonly rivalsAmount?: number;
  /** How many moves a player of levels can buy at once, where it is not the usual number. */
  readonly tacticalMoves?: number;
  /** Whose subscription holds here as well. */
  readonly subscriptionSource?: string;

  constructor() {
    super();
    const { source, traits } = this.constructor as ChannelClass;
    this.source = source;
    this.traits = traits;
    console.log(`Choosing ${source} platform`);
  }

  oneOf(...platforms: PlatformClass[]): boolean {
    return platforms.some((platform) => this instanceof platform);
  }

  getLocalStoragePreffix(): string {
    return this.traits.storagePrefix;
  }

  getSuggestedLanguage(): readonly string[] {
    return this.traits.languages;
  }

  pushSender(): PushSender | undefined {
    return this.traits.pushes;
  }

  /** The id that the app around the game gives the device. */
  getDeviceId(): string | undefined {
    return undefined;
  }

  /** For the back-end, where the platform itself knows the player. */
  getAccessToken(): string | undefined {
    return undefined;
  }

  /** Whether `requestReview` opens the channel's own dialogue. */
  canReview(): boolean {
    return false;
  }

  requestReview(): void {}

  /** Whether the player's friends may hear of the game. Some platforms know it only after their start. */
  canAskFriends(): boolean {
    return this.traits.canAskFriends;
  }

  /** Whether invitations go through the platform instead of the social network. */
  canInviteFriends(): boolean {
    return false;
  }

  inviteFriends?(data: InvitationData, callback?: (result: unknown) => void): void;

  /** Only platforms with a community group have it. */
  joinGroup?(): void;

  /** Only platforms that open their other games themselves have it. */
  switchGame?(link: string): Promise<void>;

  /** Only platforms that show by themselves how far the game has come have it. */
  showLoading?(percent: number): void;

  /** An id from a record of old versions, as it is written now. */
  renewId(id: string): string {
    return id;
  }

  canCreateShortcut(): boolean {
    return false;
  }

  createShortcut(): void {}

  /** Whether a sign-in must go through the sign-in window. */
  needWindowForLogin(): boolean {
    return false;
  }

  /** The advertising channel that brought the player. Platforms that learn it later answer nothing here. */
  calcChannel(options: ChannelOptions): string {
    if (system.isNative) return '';
    const name = options.param ?? 'channel';
    let record = getRequestParameters(options.source ?? location.search);
    const inner = decodeArguments(record.custom_args);
    if (inner.includes(name)) record = getRequestParameters(`?${inner}`);
    return record[name] ?? '';
  }

  isFullscreenAvailable(): boolean {
    if (system.isNative || system.isMobile || engineHooks.wideMode() === 0) return false;
    return this.getFullscreener() !== undefined;
  }

  getFullscreener(): (() => void) | undefined {
    const page = document.documentElement as unknown as VendorElement;
    const name = REQUEST_FULLSCREEN.find((request) => page[request]);
    return name ? () => attempt(() => page[name]?.()) : undefined;
  }

  isFullScreen(): boolean {
    return FULLSCREEN_ELEMENT.some((element) => Boolean((document as VendorDocument)[element]));
  }

  goFullscreen(): void {
    if (!this.isFullScreen()) this.getFullscreener()?.();
  }

  /** Dialogues of portals would stay hidden behind a full-screen canvas: they open in the callback. */
  exitFullscreen(callback?: () => void): void {
    if (!this.isFullscreenAvailable() || !this.isFullScreen()) {
      callback?.();
      return;
    }
    const page = document as unknown as VendorElement;
    const name = EXIT_FULLSCREEN.find((exit) => page[exit]);
    if (name) attempt(() => page[name]?.());
    if (callback) host.setTimeout(callback, 100);
  }

  toggleFullScreen(): void {
    if (this.isFullScreen()) this.exitFullscreen();
    else this.goFullscreen();
  }
}

function decodeArguments(text = ''): string {
  try {
    return decodeURIComponent(text);
  } catch {
    throwAsync(`calcChannel decodeURIComponent error, params.custom_args - ${text}`);
    return '';
  }
}
