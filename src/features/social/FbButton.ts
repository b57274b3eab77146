/*
 * Draws a button that either signs the player in or invites his friends, and runs that action when
 * pressed. The constructor settles the mode and the network once, and `chooseLook` and `findIcon`
 * derive the picture, text and size from them. A press goes to `login` or `invite`, which end in
 * the caller's `onSuccess` or `onFailure`.
 */
import { EVENTS } from '../../boot/base/events.ts';
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { system } from '../../boot/native/system.ts';
import { frame } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { inviteFriends } from '../../boot/shortcuts.ts';
import { backInOut, call, delay, scaleTo, sequence } from '../../engine/actions/index.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { Button, type ButtonSettings, type ButtonType } from '../../framework/ui/Button.ts';
import { mirvane } from '../../mirvane.ts';
import { CODE_SUCCEED } from './Social.ts';

const signInType: ButtonType = {
  button_png: frame('buttons', 'sign_in_button_png'),
  button_on_png: frame('buttons', 'sign_in_button_on_png'),
  button_off_png: frame('buttons', 'sign_in_button_png'),
};

export interface FbButtonOptions extends Pick<ButtonSettings, 'type' | 'width' | 'height'> {
  /** Signs in even where the platform could invite friends. */
  login?: boolean;
  showIcon?: boolean;
  showText?: boolean;
  onSuccess?(): void;
  onFailure?(): void;
  /** The network; the platform's own when not given. */
  source?: string;
  /** Other networks stand beside this one. */
  multiSocials?: boolean;
}

/** Signs the player in, or invites friends when that is done. */
export class FbButton extends Button {
  private readonly source: string;
  private readonly isLogin: boolean;

  static LoginAvailable(): boolean {
    return !mirvane.social.isLoggedIn() && mirvane.platform.traits.signIn === 'button';
  }

  constructor(readonly social: FbButtonOptions = {}) {
    const { source = mirvane.platform.source } = social;
    // The mode does not follow a later sign-in; a new button is needed for that. A player who is
    // not signed in gets an invitation where the platform can invite, unless `login` is set.
    const isLogin = !!social.login || (!mirvane.social.isLoggedIn() && !mirvane.platform.canInviteFriends());
    // `this` can't be used before `super` returns, so the look comes from a plain function and
    // `press` is reached through a closure that runs only on a click.
    super({ ...chooseLook(social, source, isLogin), onClicked: () => this.press() });
    this.source = source;
    this.isLogin = isLogin;
  }

  override build(): void {
    super.build();
    // Only the reaction to the pointer is settled here. `press` looks again at each click, so a
    // button built too early works once the network is ready.
    if (mirvane.social.isInitialized()) return;
    this.onMouseOver = () => {};
    this.onMouseOut = () => {};
  }

  private press(): void {
    if (!mirvane.social.isInitialized()) mirvane.notification.create('SocialManager.Initialization');
    else if (!this.isLogin) this.invite();
    else if (this.social.multiSocials && system.isNative) {
      // The button shrinks first and the sign-in starts 0.05 seconds later, so the press shows
      // before the network takes over.
      this.setScale(0.95);
      this.runAction(
        sequence(
          delay(0.05),
          call(() => this.login()),
          scaleTo(0.15, 1).easing(backInOut),
        ),
      );
    } else this.login();
  }

  private login(): void {
    const { source } = this;
    const { onSuccess, onFailure } = this.social;
    const onLogin = () => {
      logEvent(EVENTS.LOGIN, { method: source });
      onSuccess?.();
    };
    mirvane.social.login(onLogin, () => onFailure?.(), { source });
  }

  private invite(): void {
    const { onSuccess, onFailure } = this.social;
    const data = {
      message: Messages.get('SettingsWindow.InviteFriends.message'),
      title: Messages.get(mirvane.config.title),
      element: this,
    };
    // Whatever is not `CODE_SUCCEED` counts as a failure here, a player's refusal included.
    const onAnswer = (code: unknown) => (code === CODE_SUCCEED ? onSuccess?.() : onFailure?.());
    inviteFriends(data, onAnswer);
  }
}

function chooseLook(
  options: FbButtonOptions,
  source: string,
  isLogin: boolean,
): Omit<ButtonSettings, 'onClicked'> {
  const { type, width, height, showText = true } = options;
  const { FbButton: own } = styles;
  // A network with its own content gets a ready-made picture: `type`, `height` and the text
  // options are then ignored, and only `width` can still be chosen.
  const content = isLogin && own.content[source];
  if (content)
    return {
      type: signInType,
      content: new Sprite(content),
      width: width ?? own.width,
      height: own.customHeight,
    };
  const image = findIcon(options, source, isLogin);
  const text = isLogin ? textKey('SignIn') : 'FBLoginOrInvite.Button.Invite';
  // `%%` marks where the icon goes in the text. With an icon and the text "Invite" the result is
  // "%% Invite"; without an icon the mark is left out too.
  return {
    type,
    width: width ?? own.width,
    height: height ?? own.height,
    text: `${image ? '%% ' : ''}${showText ? Messages.get(text) : ''}`,
    icons: image ? { '%%': image } : undefined,
  };
}

function findIcon(
  { showIcon = true, multiSocials }: FbButtonOptions,
  source: string,
  isLogin: boolean,
): string | undefined {
  const { icon: icons, multiSocials: several } = styles.FbButton;
  const canInvite = mirvane.platform.canInviteFriends();
  // In sign-in mode the icon comes whatever `showIcon` says. The picture for several networks is
  // tried first, then the network's usual one, then the common fallback.
  if (isLogin || (showIcon && !canInvite))
    return (multiSocials && several.icons[source]) || (icons.image[source] ?? frame('main', 'fb_icon_png'));
  return showIcon ? frame('main', 'native_invite_icon_png') : undefined;
}
