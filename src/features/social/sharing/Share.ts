import { logEvent } from '../../../boot/logEvent.ts';
import { json } from '../../../boot/resources/links.ts';
import { processVirtualJson } from '../../../boot/resources/resolve.ts';
import { host } from '../../../engine/host.ts';
import { loader } from '../../../engine/Loader.ts';
import { waitNoMore } from '../../../engine/util/callbacks.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { Messages } from '../../../framework/core/Messages.ts';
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

const BUNDLE = 'share';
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
  show(id: string, onDone: () => void): void {
    const end = waitNoMore(ONE_MINUTE, onDone);
    const post = (data: ShareData) =>
      mirvane.social.shareDialog(data, (code) => {
        if (code === CODE_SUCCEED) logEvent(`share_${id}`);
        else console.log(Messages.get('Share.ShareFailed'), code);
        end();
      });
    mirvane.social.checkConnection(
      () => Share.load(id, post, () => end()),
      () => end(),
    );
  },

  load(id: string, onLoaded: (data: ShareData) => void, onFailure: () => void): void {
    const onSuccess = () => onLoaded(Share.getData(id));
    mirvane.bundleLoader.loadBundle(BUNDLE, { onSuccess, onFailure });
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
