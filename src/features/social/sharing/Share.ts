import { isLocalhost } from '../../../boot/address.ts';
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { json } from '../../../boot/resources/links.ts';
import { processVirtualJson } from '../../../boot/resources/resolve.ts';
import { host } from '../../../engine/host.ts';
import { loader } from '../../../engine/Loader.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { detach, waitNoMore } from '../../../engine/util/callbacks.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { WaitWindow } from '../../../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../../../mirvane.ts';
import { CODE_SUCCEED, type ShareData } from '../Social.ts';

/** What there is to post for one occasion. */
export interface ShareRecord {
  /** Paths of pictures by the language of what is written on them; English ones serve for all others. */
  [language: string]: unknown;
  /** Keys. */
  texts: readonly { name: string; description: string }[];
  /** Attachments for the network VK. */
  vk?: readonly string[];
}
export type ShareRecords = Readonly<Record<string, ShareRecord>> & { default: ShareRecord };

/** Has what there is to post. */
export const SHARE_BUNDLE = 'share';
/** Milliseconds after which the player is no longer asked to post: he thinks of other things by then. */
const LATEST = 10_000;
/** Milliseconds until a picture is drawn: some dialogues hold the whole page. */
const DRAWING = 200;
const PICTURE_ZORDER = 100;
let shownPicture: Node | undefined;
const AVAILABLE = { merge: { level: 4 }, others: { level: 0.93 } };

const pick = <T>(list: readonly T[] = []): T | undefined => list[Math.floor(host.random() * list.length)];

/** Posts the player's success to his friends. */
export const Share = {
  isAvailable(): boolean {
    const { config, flags, social, user } = mirvane;
    const rule = config.type === 'merge' ? AVAILABLE.merge : AVAILABLE.others;
    return !flags.noshares && social.canShare() && social.isLoggedIn() && user.checkAvailable(rule);
  },

  /** Goes on in the end, whatever becomes of the post: some networks never answer. */
  show(id: string, onDone: () => void = () => {}): void {
    let wait: WaitWindow | undefined;
    let isOver = false;
    const end = waitNoMore(ONE_MINUTE, () => {
      isOver = true;
      wait?.close();
      Share.hideDebugInfo();
      onDone();
    });
    const post = (data: ShareData) => {
      if (isOver) return;
      // Behind the network's dialogue the game holds still, and that is no fault.
      wait = new WaitWindow().open();
      const ask = () =>
        mirvane.social.shareDialog(data, (code) => {
          if (code === CODE_SUCCEED) logEvent(`share_${id}`);
          else console.log(Messages.get('Share.ShareFailed'), code);
          end();
        });
      if (isLocalhost()) Share.showDebugInfo(data, ask);
      else ask();
    };
    mirvane.social.checkConnection(
      () => Share.load(id, detach(LATEST, post), () => end()),
      () => end(),
    );
  },

  /** Developers see over the game what the network would post. */
  showDebugInfo({ picture }: Pick<ShareData, 'picture'>, goOn: () => void): void {
    const address = picture.slice(1);
    loader.load([address], {
      onDone: (errors) => {
        const scene = getRunningScene();
        if (scene && !errors) {
          shownPicture = scene.addChild(new Sprite(address), PICTURE_ZORDER);
          shownPicture.setPosition(scene.width / 2, scene.height / 2);
        }
        host.setTimeout(goOn, DRAWING);
      },
    });
  },

  hideDebugInfo(): void {
    shownPicture?.removeFromParent();
    shownPicture = undefined;
  },

  load(id: string, onLoaded: (data: ShareData) => void, onFailure: () => void): void {
    const onSuccess = () => onLoaded(Share.getData(id));
    mirvane.bundleLoader.loadBundle(SHARE_BUNDLE, { onSuccess, onFailure });
  },

  getData(id: string): ShareData {
    const records = loader.get<ShareRecords>(processVirtualJson(json('share', 'share_json'))!)!;
    const record = Object.hasOwn(records, id) ? records[id]! : records.default;
    const { name, description } = pick(record.texts)!;
    const pictures = (record[mirvane.settings.language] ?? record.en) as readonly string[];
    return {
      name: Messages.get(name),
      description: Messages.get(description),
      picture: pick(pictures)!,
      vk: pick(record.vk ?? records.default.vk),
    };
  },
};
