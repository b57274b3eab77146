import { type ChannelOptions, Platform, type PushSender } from '../Platform.ts';

/** My.Mail.Ru in a browser. */
export class MyMailRu extends Platform {
  static override readonly source: string = 'web_mm';
  static override readonly storagePrefix = '_MM';
  static override readonly playerPrefix = 'mw_';
  static override readonly languages = ['ru'];
  static override readonly pushes: PushSender = 'server';

  override calcChannel(options: ChannelOptions = {}): string {
    const channel = super.calcChannel(options);
    if (channel || !document.referrer) return channel;
    return super.calcChannel({ source: new URL(document.referrer).search });
  }
}
