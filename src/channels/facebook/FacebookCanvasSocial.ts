import { EVENTS } from '../../boot/base/events.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { KIT_URLS, page } from '../../boot/platform/kits.ts';
import type { InvitationData } from '../../boot/platform/Platform.ts';
import { host } from '../../engine/host.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import {
  CODE_CANCELLED,
  type ResultCallback,
  type ShareData,
  type SocialRequest,
} from '../../features/social/Social.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { mirvane } from '../../mirvane.ts';
import { answerLogin } from '../answerLogin.ts';
import { loadKit } from '../loadKit.ts';
import { BaseFB, type GraphCallback } from './BaseFB.ts';
import { FacebookAgent, type FacebookDoor, FakeFacebookAgent, type GraphMethod } from './FacebookAgent.ts';

/** Milliseconds. */
const FINISH_DELAY = 500;

/** Facebook around a web page. */
export class FacebookCanvasSocial extends BaseFB {
  agent: FacebookDoor = FakeFacebookAgent;

  constructor() {
    super();
    console.log('Choosing html5-facebook');
  }

  protected override init(done: () => void): void {
    const kit = { url: KIT_URLS.facebook, start: startAgent, quiet: FakeFacebookAgent };
    loadKit<FacebookDoor>(kit, (agent) => {
      this.agent = agent;
      // Nothing waits for these deletions: done follows FINISH_DELAY after the agent has arrived,
      // whether or not the Graph has answered. For a player who is not signed in, api refuses and
      // nothing is deleted.
      this.deleteAllRequests();
      host.setTimeout(done, FINISH_DELAY);
    });
  }

  override isLoggedIn(): boolean {
    return this.agent.isLoggedIn();
  }

  override getUserID(): string | undefined {
    return this.agent.getUserID();
  }

  override getAccessToken(): string | undefined {
    return this.agent.getAccessToken();
  }

  override login(onSuccess?: () => void, onFailure?: () => void): void {
    const answer = answerLogin(onSuccess, onFailure);
    mirvane.platform.exitFullscreen(() => this.agent.login(this.getPermissions(), answer));
  }

  /**
   * The element is taken out so that it does not travel to the kit with the request.
   */
  override inviteFriends({ element: _, ...data }: InvitationData, callback?: ResultCallback): void {
    this.sendAppRequest(data, callback);
  }

  /**
   * The kit gets the receivers as one text: ['1', '2'] becomes '1,2'.
   */
  override request({ to, ...data }: SocialRequest, callback?: ResultCallback): void {
    this.sendAppRequest({ ...data, to: to.join(',') }, callback);
  }

  private sendAppRequest(data: object, callback?: ResultCallback): void {
    mirvane.platform.exitFullscreen(() => this.agent.appRequest(data, (code) => callback?.(code)));
  }

  override shareDialog(data: ShareData, callback?: ResultCallback): void {
    const info = {
      dialog: 'feedDialog',
      link: this.getShareDialogLink(data),
      caption: Messages.get(mirvane.config.title),
    };
    mirvane.platform.exitFullscreen(() => this.agent.dialog(info, (code) => callback?.(code)));
  }

  /**
   * A caller with a callback also gets an answer when the kit throws. Without it loadPages would
   * wait forever and never call back.
   */
  override api(path: string, method: GraphMethod, callback?: GraphCallback): void {
    if (!this.isLoggedIn()) {
      callback?.(CODE_CANCELLED, undefined);
      return;
    }
    try {
      this.agent.api(path, method, {}, callback);
    } catch (error) {
      throwAsync(error);
      callback?.(CODE_CANCELLED, undefined);
    }
  }
}

/** The kit's script may call for its start, or be ready by itself. */
function startAgent(onReady: (agent: FacebookDoor) => void): void {
  // The agent is handed over only after the kit has reported the sign-in status, so isLoggedIn can
  // be relied on from onReady onwards.
  const begin = () => {
    const agent = new FacebookAgent(page.FB!);
    agent.start(mirvane.config.plugin!.facebook, () => {
      logEvent(EVENTS.FACEBOOK_INITED);
      onReady(agent);
    });
  };
  if (page.FB) begin();
  else page.fbAsyncInit = begin;
}
