/*
 * Builds the measures and pictures of the sign-in buttons and stores them as `styles.FbButton`.
 * Pictures are found by the source of the sign-in, and several sources may share one, as
 * 'mobile_vk' and 'web_vk' do. Until `installFbButtonStyles` has been called, this code has put
 * nothing there.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';

const icon = (name: string) => frame('main', name);
/** Texts use these as well. */
const sign = (name: string) => frame('buttons', name);
/**
 * Used for `content` alone, which covers fewer sources than `icon.image`.
 */
const picture = (name: string) => frame('social_buttons', name);

/**
 * The casts to `Record<string, string>` let any source serve as a key. One without an entry, such
 * as 'yandex' in `content`, gives undefined, so readers have to allow for that.
 */
const table = () => ({
  width: 200,
  height: 110,
  /** Of buttons that are one whole picture. */
  customHeight: 100,
  /** By the source of the sign-in. */
  icon: {
    image: {
      mobile_ok: sign('ok_icon_png'),
      web_ok: sign('ok_icon_png'),
      xsolla: icon('xsolla_icon_png'),
      facebook: icon('fb_icon_png'),
      mobile_vk: icon('vk_icon_png'),
      web_vk: icon('vk_icon_png'),
      mbga: icon('mobage_icon_png'),
      sp_mbga: icon('mobage_icon_png'),
      draugiem: icon('draugiem_icon_png'),
      web_mm: icon('mm_icon_png'),
      mobile_mm: icon('mm_icon_png'),
      fotostrana: icon('fs_icon_png'),
      androidsocial: icon('google_icon_png'),
      applesocial: icon('apple_icon_white_png'),
      yandex: sign('yandex_icon_png'),
      microsoft: icon('fb_icon_png'),
      plinga: icon('plinga_icon_png'),
      kongregate: icon('kongregate_icon_png'),
    } as Record<string, string>,
  },
  /** Where several networks stand side by side. */
  multiSocials: { icons: { applesocial: icon('apple_icon_png') } as Record<string, string> },
  content: {
    facebook: picture('sign_in_facebook'),
    microsoft: picture('sign_in_facebook'),
    androidsocial: picture('sign_in_google'),
    applesocial: picture('sign_in_apple'),
    xsolla: picture('sign_in_xsolla'),
  } as Record<string, string>,
});
declare module '../../boot/base/styles.ts' {
  interface Styles {
    FbButton: ReturnType<typeof table>;
  }
}
/**
 * Each call replaces the table with a new one, and changes made to the former are lost.
 */
export function installFbButtonStyles(): void {
  styles.FbButton = table();
}
