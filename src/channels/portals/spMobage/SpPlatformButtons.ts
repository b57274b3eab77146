/*
 * Builds the buttons of the login screen in one of two forms. Games on the list get a single
 * button with a sentence below it; the others get one or two buttons, each under a link to the
 * terms. Which words and how many buttons appear depends on clientData.platformLogin at the time
 * of building. A tap goes to connect of the social object, which calls onConnected only after the
 * portal has agreed.
 */
import { styles } from '../../../boot/base/styles.ts';
import { onClick } from '../../../engine/listeners.ts';
import type { Node } from '../../../engine/Node.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { __generateNotLocalizedText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { getFontName } from '../../../framework/ui/text/fontName.ts';
import { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { mirvane } from '../../../mirvane.ts';
import type { SPMobageSocial } from './SPMobageSocial.ts';
import { installSpMobageStyles } from './styles.ts';

/** Games of the family where the portal does not offer it. */
const EASY_REGISTRATION_UNAVAILABLE = ['brastow', 'quendal', 'sornel', 'dustane', 'taldric'];
const EASY_REGISTRATION = { easyRegistration: true, requestType: 'window' };

/** Ways into the player's account at the portal, each under what he agrees to. The portal prescribes the words. */
export class SpPlatformButtons extends Layout {
  private readonly buttonWidth: number;

  constructor(
    private readonly social: SPMobageSocial,
    private readonly sceneWidth: number,
    private readonly onConnected: () => void,
  ) {
    // Comes before super because the margin passed there is read from these styles.
    installSpMobageStyles();
    super([], { direction: VERTICAL, margin: styles.SpPlatformButtons.buttonsMargin });
    // A scene 400 wide gives buttons of 400, one 900 wide gives 600.
    this.buttonWidth = Math.min(sceneWidth, styles.SpPlatformButtons.maxButtonWidth);
  }

  override build(): void {
    // The items need social and buttonWidth, which are set only after super returns, so the
    // constructor passes an empty list.
    this.setItems(this.createItems());
  }

  private createItems(): Node[] {
    const hasOldForm = EASY_REGISTRATION_UNAVAILABLE.includes(mirvane.config.name);
    return hasOldForm ? this.createOldFormItems() : this.createNewFormItems();
  }

  private createNewFormItems(): Node[] {
    // Whoever is already logged in at the portal needs no choice between an existing account and a
    // new one.
    if (this.social.clientData.platformLogin)
      return [this.createOneButton('ゲームを始める', '同意事項等（必読)')];
    return [
      this.createOneButton('モバゲーIDで始める', '同意事項等（必読)'),
      this.createOneButton('新規かんたん会員で始める', '会員規約等（必読)', true),
    ];
  }

  private createOldFormItems(): Node[] {
    const { platformLogin } = this.social.clientData;
    // The action is put into the sentence below: someone not logged in is told to log in, someone
    // logged in to install the game.
    const [button, action] = platformLogin
      ? ['インストール', 'ゲームをインストール']
      : ['ログイン', 'ログイン'];
    const { FONTS, SpPlatformButtons: style } = styles;
    const { font } = FONTS.BLACK_LINK_TEXT;
    // At most 70% of the scene: 400 gives 280, while 900 would give 630 and is cut to 600.
    const text = new LabelTTF(getFontName(font), Math.min(style.maxTextWidth, 0.7 * this.sceneWidth));
    text.setFont(FONTS.BLACK_LINK_TEXT);
    text.setPlainString(`ゲームをスタートするには${action}してください。`);
    return [this.createOneButton(button!), text];
  }

  private createOneButton(text: string, link?: string, isEasy = false): Node {
    const button = Button.create({
      // The game's own texts are not there yet.
      content: __generateNotLocalizedText(text, Button.WorkFont()),
      width: this.buttonWidth,
      // The options set the easy way apart from the usual one, which sends an empty object.
      onClicked: () => this.social.connect(isEasy ? EASY_REGISTRATION : {}, this.onConnected),
    });
    return Layout.create([link ? this.createLink(link, isEasy) : undefined, button], {
      direction: VERTICAL,
      margin: styles.SpPlatformButtons.linkMargin,
    });
  }

  private createLink(text: string, isEasy: boolean): Node {
    const { FONTS, SpPlatformButtons: style } = styles;
    const parts = [
      __generateNotLocalizedText(text, FONTS.BLUE_LINK_TEXT),
      __generateNotLocalizedText(' に同意して', FONTS.BLACK_LINK_TEXT),
    ];
    const link = Layout.create(parts, { direction: HORIZONTAL, margin: style.textMargin });
    // The key here is isEasyRegistration, whereas connect gets easyRegistration.
    onClick(link, () => this.social.showAgreement(isEasy ? { isEasyRegistration: true } : {}));
    return link;
  }
}
