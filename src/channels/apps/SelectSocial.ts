import { host, type TimerId } from '../../engine/host.ts';
import { ONE_MINUTE } from '../../engine/util/intervals.ts';
import { CODE_SUCCEED, type LoginOptions, Social } from '../../features/social/Social.ts';
import { mirvane } from '../../mirvane.ts';
import { type AppSocial, signIns } from './signIns.ts';

/** An app that has not answered by then may have forgotten it. */
const LONGEST_QUESTION = ONE_MINUTE;

/** Lets the player of a phone app choose among several networks, and hands over to the chosen one. */
export class SelectSocial extends Social {
  readonly socials = new Map<string, AppSocial>();
  private socialInitializing: string | undefined;
  private socialLogining: string | undefined;
  private asking: TimerId | undefined;

  constructor() {
    super();
    console.log('Choosing SelectSocial');
  }

  protected override init(done: () => void): void {
    this.initSocials();
    const codes = [...this.socials.keys()];
    const next = () => {
      const code = codes.shift();
      if (code === undefined) {
        this.selectLoggedIn();
        done();
        return;
      }
      this.socialInitializing = code;
      this.socials.get(code)!.initialize(next);
    };
    next();
  }

  /** Whoever is bound to a network gets that one back; a new player may choose. */
  initSocials(): void {
    const { user } = mirvane;
    const isNew = user.haveTmpId();
    const isAndroid = user.id.startsWith('android_');
    const isApple = user.id.startsWith('apple_');
    const offered = {
      facebook: isNew || (!isAndroid && !isApple),
      androidsocial: isAndroid || (isNew && signIns.androidsocial.isAvailable()),
      applesocial: isApple || (isNew && signIns.applesocial.isAvailable()),
    };
    for (const code of ['facebook', 'androidsocial', 'applesocial'] as const)
      if (offered[code]) this.socials.set(code, signIns[code].create());
    console.log(`SelectSocial.initSocials - ${user.id} - ${[...this.socials.keys()].join(',')}`);
  }

  private selectLoggedIn(): void {
    const social = [...this.socials.values()].find((candidate) => candidate.isLoggedIn());
    if (social) this.handOver(social);
  }

  private handOver(social: Social): void {
    mirvane.social = social;
    console.log(`Change social to ${social.getCode()}`);
  }

  /** The app's answer to the start of an adapter. */
  onInit(details?: string): void {
    const code = this.socialInitializing;
    console.log(`SelectSocial.onInit - ${code}`);
    this.socialInitializing = undefined;
    if (code) this.socials.get(code)?.onInit?.(details);
  }

  /** The app does not say whom it answers: while it asks the player for one network, the others wait. */
  override login(onSuccess?: () => void, onFailure?: () => void, options: LoginOptions = {}): void {
    const { source = '' } = options;
    const social = this.socials.get(source);
    const isBusy = this.asking !== undefined && source !== this.socialLogining;
    if (isBusy) mirvane.notification.create('SocialManager.Initialization');
    if (!social || isBusy) {
      onFailure?.();
      return;
    }
    this.stopAsking();
    this.asking = host.setTimeout(() => this.stopAsking(), LONGEST_QUESTION);
    this.socialLogining = source;
    social.login(onSuccess, onFailure);
  }

  private stopAsking(): void {
    host.clearTimeout(this.asking);
    this.asking = undefined;
  }

  /** The app's answer to a sign-in. */
  onLogin(code: number, details?: string): void {
    const social = this.socials.get(this.socialLogining ?? '');
    this.socialLogining = undefined;
    this.stopAsking();
    if (!social) return;
    if (code === CODE_SUCCEED) this.handOver(social);
    social.onLogin?.(code, details);
  }

  override getCode(): string {
    return [...this.socials.keys()].sort().join('-');
  }
}
