/*
 * Builds the settings window as framed columns of buttons, one for the account and help, one for
 * the switches and the scene, with the login buttons and the version underneath. Everything is put
 * together once, in `onWindowLoaded`. A method that makes a button answers undefined where the
 * button does not apply, and the layout then goes without it, so each condition stays beside its
 * button. Handlers read the shared services from `mirvane`, and most of them close the window
 * around handing the player on to another window or scene.
 */
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { styles } from '../../../boot/base/styles.ts';
import { copyText } from '../../../boot/copyText.ts';
import { system } from '../../../boot/native/system.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { frame } from '../../../boot/resources/links.ts';
import { byPlatform, openPage } from '../../../boot/shortcuts.ts';
import type { Node } from '../../../engine/Node.ts';
import { Settings } from '../../../framework/core/Settings.ts';
import { Button, type ButtonSettings } from '../../../framework/ui/Button.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { ALIGN_END, HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../../framework/ui/kit/texts.ts';
import { type Items, Layout } from '../../../framework/ui/Layout.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';
import { FbButton } from '../../social/FbButton.ts';
import { AboutWindow } from './AboutWindow.ts';
import { askToLeaveApp } from './askToLeaveApp.ts';
import { LanguagesWindow } from './LanguagesWindow.ts';

const VERSION_OPACITY = 170;
/**
 * The window's code comes through a dynamic import, and the second function ties it to the same
 * check that `createDeleteButton` makes before it offers the button.
 */
const deleteAccount = late(
  () => import('../account/DeleteAccountWindow.ts'),
  () => mirvane.userDelete.isAvailable(),
);

/**
 * The names belong to one sheet of pictures, `buttons_main`, so a button gives only the name of
 * its frame.
 */
const icon = (name: string) => frame('buttons_main', name);

/** Where the menu is the only way out of a level. */
const GIVE_UP_TYPES = ['match3', 'tile3'];

/** Whoever left a level for another scene would lose it. */
function isInLevel(): boolean {
  // A merge game does not count as being in a level even in its game scene, so its languages and
  // support buttons stay. Of the other types, only those in `GIVE_UP_TYPES` get the button for
  // giving up.
  const { config, environment } = mirvane;
  return config.type !== 'merge' && environment.isGameScene();
}

/** The player's switches, and what he can do with his account. */
export class SettingsWindow extends Window {
  /**
   * Created empty with the window; `arrangeGroups` gives it its direction and its items.
   */
  private readonly groups = new Layout();
  /**
   * Unset until `onWindowLoaded` has built both groups, hence the `!`. `arrangeGroups` must not
   * run before that.
   */
  private account!: Node;
  private switches!: Node;

  /** Only some apps can close themselves. */
  static IsExitButtonAvailable(): boolean {
    return system.os === 'Android' && system.isNative && !!system.closeApplication;
  }

  /**
   * Asks for the social pictures under the same condition by which `createLoginButtons` makes its
   * buttons; the two must change together. The invite button is created with `showIcon: false`.
   */
  override listBundles(): readonly string[] {
    return FbButton.LoginAvailable() ? ['social_buttons'] : [];
  }

  protected override onWindowLoaded(): void {
    const { version, Window: own } = styles.SettingsWindow;
    const hasHelp = mirvane.platform.traits.hasAbout;
    this.account = this.createGroup([
      this.createInviteButton(),
      this.addHelpButton(),
      this.createCopyId(),
      this.createDeleteButton(),
    ]);
    this.switches = this.createGroup([
      this.addSoundIcons(),
      this.addLanguages(),
      this.createSupportButton(),
      this.addExitButton(),
      this.addGiveUpButton(),
    ]);
    // Needs both groups, and comes before the layout below is created, so that `groups` has its
    // items by then.
    this.arrangeGroups();
    super.onWindowLoaded({
      title: 'SettingsWindow.title',
      name: 'settingswindow',
      styles: own,
      content: Layout.create([this.groups, this.createLoginButtons(), this.createVersion()], {
        direction: VERTICAL,
        margin: version.margin,
        x: 0,
      }),
      help: hasHelp ? () => void new AboutWindow().open() : undefined,
    });
  }

  private createGroup(buttons: Items): Node {
    const { margin, padding } = styles.SettingsWindow.groups;
    const column = Layout.create(buttons, { direction: VERTICAL, margin, padding, x: 0 });
    // The column is laid out first because the panel takes its size from it. The column then sits
    // in the middle of the panel.
    const panel = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
    panel.setContentSize(column.getContentSize());
    panel.addChild(column).setPosition(panel.width / 2, panel.height / 2);
    return panel;
  }

  /** Side by side, or the switches above the rest where the screen is narrow. */
  private arrangeGroups(): void {
    const { groups, account, switches } = this;
    const isNarrow = mirvane.wideMode.mode === WideMode.VERTICAL;
    // The unused coordinate is set to undefined on purpose: `Object.assign` copies it and so
    // clears what the options held for the other direction.
    const line = isNarrow
      ? { direction: VERTICAL, x: 0, y: undefined }
      : { direction: HORIZONTAL, x: undefined, y: 0 };
    Object.assign(groups.options, { ...line, align: ALIGN_END, margin: styles.SettingsWindow.margin });
    groups.setItems(isNarrow ? [switches, account] : [account, switches]);
  }

  /**
   * The size is left out of the settings' type, so a caller cannot change it by accident; a button
   * of another size, like the switches, calls `Button.create` itself.
   */
  private createButton(settings: Omit<ButtonSettings, 'width' | 'height'>): Button {
    const { width, height } = styles.SettingsWindow.button;
    return Button.create({ width, height, ...settings });
  }

  // ---- account and help

  private createInviteButton(): Node | undefined {
    const { platform, social, flags } = mirvane;
    // `noviral` outweighs the rest: with it set, even a player who is logged in gets no invite
    // button.
    if (flags.noviral || !(platform.canInviteFriends() || social.isLoggedIn())) return undefined;
    const { width, height } = styles.SettingsWindow.button;
    const type = styles.UI.Button.Images.button_blue;
    return FbButton.create({ type, width, height, showIcon: false, onSuccess: () => this.onLoginSuccess() });
  }

  private addHelpButton(): Node | undefined {
    // The button needs both a help page for this platform and the community trait; either one
    // alone shows nothing.
    const page = byPlatform(mirvane.config.helpURL);
    if (!page || !mirvane.platform.traits.hasCommunity) return undefined;
    return this.createButton({
      text: '%% Help',
      icons: { '%%': icon('community_icon') },
      type: styles.UI.Button.Images.button_blue,
      onClicked: () => openPage(page),
    });
  }

  private createSupportButton(): Node | undefined {
    const { chat, meta, platform } = mirvane;
    // Without a chat the optional call gives undefined, which counts as unavailable here. After
    // this line `chat` is known to exist.
    if (!chat?.isAvailable() || platform.traits.helpDesk === 'none' || isInLevel()) return undefined;
    return this.createButton({
      text: '%% SupportButton',
      icons: { '%%': icon('support_icon') },
      type: styles.UI.Button.Images.button_blue,
      mark: chat.hasUnread,
      onClicked: () => {
        // The settings close before the chat asks for the focus. `done` is passed on to
        // `openScene`, so the focus is the chat's to end.
        this.close();
        meta.displayNow({ focus: 'ChatScene', action: (done) => chat.openScene(done) });
      },
    });
  }

  private createCopyId(): Node {
    return this.createButton({
      text: '%% SettingsWindow.UserID.copy',
      icons: { '%%': icon('copyid_icon') },
      type: styles.UI.Button.Images.button_blue,
      onClicked: () => void this.copyId(),
    });
  }

  /**
   * The notice appears only if `copyText` answers true. Otherwise the id goes to the console and
   * the player is told nothing.
   */
  private async copyId(): Promise<void> {
    const { id } = mirvane.user;
    if (await copyText(id)) mirvane.notification.create('SettingsWindow.UserID.copied');
    else console.log(`Couldn't copy user id: ${id}`);
  }

  private createDeleteButton(): Node | undefined {
    if (!mirvane.userDelete.isAvailable()) return undefined;
    return this.createButton({
      text: '%% DeleteAccount',
      icons: { '%%': icon('delete_icon') },
      type: styles.UI.Button.Images.button_blue,
      onClicked: () => {
        void mirvane.meta.openAnytime('DeleteAccount', () =>
          deleteAccount(({ DeleteAccountWindow }) => new DeleteAccountWindow().open()),
        );
        this.close();
      },
    });
  }

  // ---- switches, and what concerns the scene

  private addSoundIcons(): Node {
    const { settings } = mirvane;
    const { margin, width2, width3, height } = styles.SettingsWindow.button;
    // `jsModules` may be missing, which counts as no vibration. The match3 module alone is not
    // enough either: the game must also run natively or on a mobile device.
    const canVibrate = mirvane.config.jsModules?.includes('match3') && (system.isNative || system.isMobile);
    // The row keeps about the width of a full button, 563: two switches take 2 × 269 + 19 = 557,
    // three take 3 × 175 + 2 × 19 = 563.
    const width = canVibrate ? width3 : width2;
    const buttons: Node[] = [];
    // `name` is both the key in the settings and the start of the picture's name, so 'sound' reads
    // `settings.sound` and shows `sound_on_png` or `sound_off_png`. A new switch needs both.
    const createSwitch = (name: 'sound' | 'music' | 'vibro', toggle: () => void) => {
      const button = Button.create({
        width,
        height,
        text: '%%',
        textOff: '^^',
        icons: { '%%': icon(`${name}_on_png`), '^^': icon(`${name}_off_png`) },
        onClicked: toggle,
      });
      // A click only toggles the setting; the brightness follows when the settings call this
      // listener. The first call by hand shows the state the window opens with.
      const update = button.createListener(() => button.setBright(settings[name]));
      update();
      buttons.push(button);
      return update;
    };
    settings.onChangeSoundListener = createSwitch('sound', () => settings.toggleSound());
    settings.onChangeMusicListener = createSwitch('music', () => settings.toggleMusic());
    if (canVibrate) settings.onChangeVibroListener = createSwitch('vibro', () => settings.toggleVibro());
    return Layout.create(buttons, { direction: HORIZONTAL, margin, y: 0 });
  }

  private addLanguages(): Node | undefined {
    // With a single language there is nothing to choose, and within a level the change of scene
    // would cost the player his progress.
    if (Settings.getAvailableLanguages().length < 2 || isInLevel()) return undefined;
    return this.createButton({
      text: '%% Language',
      icons: { '%%': icon('language_icon') },
      onClicked: () => {
        new LanguagesWindow().open();
        this.close();
      },
    });
  }

  private addExitButton(): Node | undefined {
    const { environment, travelBook } = mirvane;
    // An app that can close itself is not enough: the button belongs to the main scene, and not to
    // an expedition.
    if (!SettingsWindow.IsExitButtonAvailable() || !environment.isMainScene() || travelBook.isExpedition())
      return undefined;
    return this.createButton({
      text: '%% Exit',
      icons: { '%%': icon('exit_icon') },
      type: styles.UI.Button.Images.button_red,
      onClicked: () => {
        // The question is put first and the settings close after it. Staying in the app therefore
        // does not bring the settings back.
        askToLeaveApp();
        this.close();
      },
    });
  }

  private addGiveUpButton(): Node | undefined {
    if (!isInLevel() || !GIVE_UP_TYPES.includes(mirvane.config.type)) return undefined;
    return this.createButton({
      text: '%% GiveUp',
      icons: { '%%': icon('giveup_icon') },
      type: styles.UI.Button.Images.button_red,
      onClicked: () => {
        this.close();
        // Waits until the closing window has given up the focus. The scene is looked up only then,
        // and if it is gone or has no `closeAction`, nothing happens.
        mirvane.meta.whenFreeFocus(() => getRunningScene()?.closeAction?.());
      },
    });
  }

  // ---- below both

  private createLoginButtons(): Node | undefined {
    if (!FbButton.LoginAvailable()) return undefined;
    const { width, height, margin } = styles.SettingsWindow.loginButton;
    const codes = mirvane.social.getCodes();
    const buttons = codes.map((source) =>
      FbButton.create({
        login: true,
        source,
        width,
        height,
        multiSocials: codes.length > 1,
        onSuccess: () => this.onLoginSuccess(),
      }),
    );
    // One column on a narrow screen. Two side by side take 2 × 563 + 80 = 1206.
    const columns = mirvane.wideMode.mode === WideMode.VERTICAL ? 1 : 2;
    return GridLayout.create(buttons, { columns, margin });
  }

  private createVersion(): Node {
    const label = __generateNotLocalizedText(
      `v${mirvane.config.version}`,
      styles.FONTS.SETTINGS_WINDOW_ID_TEXT,
    );
    // Keeps a long version within the width of a button, 563.
    label.fitTo(styles.SettingsWindow.button.width);
    label.opacity = VERSION_OPACITY;
    return label;
  }

  private onLoginSuccess(): void {
    // Inviting and logging in both end here, perhaps only after the player has closed the window
    // himself, so it is not closed a second time.
    if (!this.closed) this.close();
  }
}
