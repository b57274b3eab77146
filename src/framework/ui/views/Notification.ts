import { showPageNotice } from '../../../boot/pageNotice.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { isPlayableAdvert } from '../../../boot/shortcuts.ts';
import { director } from '../../../engine/Director.ts';
import type { Picture } from '../../../engine/FramedNode.ts';
import { engineHooks } from '../../../engine/hooks.ts';
import type { Node } from '../../../engine/Node.ts';
import type { TextParameters } from '../../../engine/text/PlainText.ts';
import { mirvane } from '../../../mirvane.ts';

export interface NoticeProgress {
  amount: number;
  /** The bar moves there while the notice is shown. */
  newAmount?: number;
  total: number;
}

export interface NoticeOptions {
  toReplace?: TextParameters;
  /** Left of the text. */
  image?: Node | Picture;
  progress?: NoticeProgress;
}

interface Notice {
  msg: string;
  options: NoticeOptions;
}

function silent(): void {}

const views = late(() => import('./NotificationView.ts'));

/** Short notices that come down from the upper edge of the window, one at a time. */
export class Notification {
  static readonly MAX_QUEUE = 3;

  /** Those that wait, the oldest first. */
  queue: Notice[] = [];
  current: { msg: string } | undefined;
  /** Set by the view on screen. */
  onRemove: () => void = silent;
  onUpdateProgress: (amount: number, total: number) => void = silent;

  /** Notices from before the first scene are dropped. */
  create(msg: string, options: NoticeOptions = {}): void {
    const { allInitialized, environment } = mirvane;
    if (!msg || !allInitialized || environment.isLoaderScene() || isPlayableAdvert()) return;
    const { progress } = options;
    if (this.current?.msg === msg) {
      if (progress) this.onUpdateProgress(progress.newAmount ?? progress.amount, progress.total);
      return;
    }
    const waiting = this.queue.filter((notice) => notice.msg === msg);
    if (waiting.length > 0) {
      for (const notice of waiting) updateWaiting(notice.options, progress);
      return;
    }
    this.queue.push({ msg, options });
    if (this.queue.length > Notification.MAX_QUEUE) this.queue.shift();
    this.processQueue();
  }

  /** What the player has asked for does not come. Where notices are missing as well, the page says so. */
  tellCutOff(): void {
    const text = 'NoConnectionWindow.message';
    if (views.areThere()) this.create(text);
    else showPageNotice({ text: engineHooks.localize(text), button: engineHooks.localize('OK') });
  }

  processQueue(): void {
    const scene = director.runningScene;
    if (this.current || !scene) return;
    const next = this.queue.shift();
    if (!next) return;
    const notice = { msg: next.msg };
    this.current = notice;
    // Another notice or another scene may have come meanwhile.
    const giveWay = () => {
      if (this.current === notice) this.current = undefined;
    };
    views(({ NotificationView }) => {
      if (this.current === notice && scene === director.runningScene)
        scene.addChild(NotificationView.create(this, next.msg, next.options)).open();
      else giveWay();
    })?.then((show) => show(), giveWay);
  }

  reset(): void {
    this.onRemove();
    this.current = undefined;
  }

  clear(): void {
    this.reset();
    this.queue = [];
  }
}

function updateWaiting(options: NoticeOptions, progress: NoticeProgress | undefined): void {
  if (!options.progress || !progress) return;
  if (progress.newAmount === undefined) options.progress = progress;
  else options.progress = { ...options.progress, newAmount: progress.newAmount };
}
