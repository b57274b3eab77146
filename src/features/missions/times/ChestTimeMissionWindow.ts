/*
 * Sells three chests for gold in a window that explains the mission and counts down its time. The
 * pack, with its ribbon, amount and button, is one node, kept apart from the animation so that it
 * can be hidden as a whole. That node must be built before its visibility is judged, which happens
 * after loading and again whenever the scene changes size. The base class lays out the content and
 * handles the purchase.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { isNodeOnScene } from '../../../framework/ui/kit/scene.ts';
import { generateOnlyText, generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { hasRoom } from '../hasRoom.ts';
import { TimeMissionWindow } from './TimeMissionWindow.ts';

/** So much of the pack must be seen. */
const SEEN = 0.7;

/** Chests hold energy for some days. */
export class ChestTimeMissionWindow extends TimeMissionWindow {
  static readonly PACK = {
    price: 225,
    prizes: { units: [{ code: 'treasure', stage: 2, amount: 3 }] },
  };
  protected readonly pack = ChestTimeMissionWindow.PACK;
  protected readonly look = styles.ChestTimeMissionWindow;
  /**
   * Assigned in createContent and read by showPack without a check, so the content has to be built
   * first.
   */
  private packView!: Node;

  override listBundles(): readonly string[] {
    return ['chesttime'];
  }

  /**
   * The content is made before the base class is called, and the pack is judged after it, once the
   * window has received that content.
   */
  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'ChestTimeMissionWindow',
      title: { text: 'ChestTimeMissionWindow.title', font: styles.FONTS.CHESTTIMEMISSIONWINDOW_TITLE_TEXT },
      content: this.createContent(),
      noBackground: true,
      person: 'worker',
      contentPadding: this.getInset(),
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
      openSound: url('chesttime', 'gin_energy_time'),
    });
    this.showPack();
  }

  /**
   * Another scene size can bring the pack into view or push it out, so the test is repeated after
   * the base class has reacted.
   */
  protected override onChangeSceneSize(): void {
    super.onChangeSceneSize();
    this.showPack();
  }

  /**
   * The button is a child of the pack, so a pack that is cut off too far disappears together with
   * its means of buying.
   */
  private showPack(): void {
    this.packView.visible = isNodeOnScene(this.packView, SEEN);
  }

  private createContent(): Node {
    const { animation, pack } = this.look;
    const chest = new Spine(json('chesttime', 'energy_animation'));
    chest.setAnimation(0, 'animation', true);
    this.packView = this.createPack();
    const font = styles.FONTS.CHESTTIMEMISSIONWINDOW_DESCRIPTION_TEXT;
    return this.createBox(
      [
        [chest, animation],
        [this.packView, pack],
      ],
      generateOnlyText('ChestTimeMissionWindow.description', font),
    );
  }

  private createPack(): Node {
    const { pack, ribbon, reward, button } = this.look;
    const { CHESTTIMEMISSIONWINDOW_DESCRIPTION_TEXT, CHESTTIMEMISSIONWINDOW_REWARD_TEXT } = styles.FONTS;
    const box = new Node();
    // The children below are placed against this size, for example the animation at half the width
    // and half the height, so it is set first.
    box.setContentSize(pack.width, pack.height);
    box.setAnchorPoint(0.5, 0.5);
    const title = this.createRibbon(
      frame('chesttime', 'purple_ribbon'),
      'ChestTimeMissionWindow.packTitle',
      CHESTTIMEMISSIONWINDOW_DESCRIPTION_TEXT,
      ribbon.text,
    );
    const chests = new Spine(json('chesttime', 'energy_pack'));
    chests.setAnimation(0, 'animation', true);
    // Just the first entry of the units is shown, and the list must not be empty. An amount of 3
    // reads "x3".
    const amount = `x${this.pack.prizes.units[0]!.amount}`;
    const line = Layout.create(
      [
        new Sprite(frame('reward_icons', 'treasure_chest_png')),
        generateTTFText(amount, CHESTTIMEMISSIONWINDOW_REWARD_TEXT),
      ],
      { direction: HORIZONTAL, margin: reward.margin, y: 0 },
    );
    box.addChild(chests).setPosition(pack.width / 2, pack.height / 2);
    box.addChild(title, 1).setPositionRound(ribbon);
    box.addChild(line, 1).setPositionRound(reward);
    // The room is looked up when the filter runs, not when the window is built, so a board that
    // has filled up or been cleared meanwhile counts as it is then.
    const buy = this.createBuyButton({ ...button, filter: () => hasRoom(this.pack.prizes) });
    box.addChild(buy, 1).setPositionRound(button);
    return box;
  }
}
