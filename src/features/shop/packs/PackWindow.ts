/*
 * Presents the pack that PackManager has next and starts its purchase from the button. Loading
 * builds the picture and the list of rewards, opening records the time for PackManager, and
 * showing lets the rewards appear. Pressing the button goes to PackManager.buy, which counts the
 * pack as bought before it calls back to close the window. A purchase that fails leaves the window
 * open.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { styles } from '../../../boot/base/styles.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { json, url } from '../../../boot/resources/links.ts';
import type { Node } from '../../../engine/Node.ts';
import { type RewardMap, RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { RewardsListComponent } from '../../../framework/rewards/RewardsListComponent.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { Lottery } from '../../../framework/ui/views/Lottery.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { listPersonBundles } from '../../../framework/ui/windows/WindowPersons.ts';
import { mirvane } from '../../../mirvane.ts';

const PERSON = { role: 'king', emotion: 'happy' } as const;
/** Milliseconds from the opening of the pack to its first reward. */
const OPENING = 800;

/** Shows the next pack for beginners with all that is in it, and sells it. */
export class PackWindow extends Window {
  /**
   * Kept from the moment the window is created, since get() moves on to the next pack after a
   * purchase. The window may only be created while a pack is left.
   */
  private readonly pack = mirvane.packManager.get()!;
  /**
   * Set by createContent during loading, so onShow must not run before that.
   */
  private rewards!: RewardsListComponent;

  override listBundles(): readonly string[] {
    return ['starter_pack', ...listPersonBundles(PERSON), ...Lottery.listBundles()];
  }

  protected override onWindowLoaded(): void {
    const { pack } = this;
    const { packManager } = mirvane;
    // The payment may be answered after the player has closed the window, hence the check.
    const close = this.createListener(() => {
      if (!this.closed) this.close();
    });
    super.onWindowLoaded({
      name: 'packwindow',
      title: pack.title,
      content: this.createContent(),
      person: mirvane.config.type === 'merge' ? PERSON : undefined,
      button: {
        ...styles.PackWindow.button,
        text: pack.getCurrentPrice(),
        onPressed: () => packManager.buy(close),
      },
      noBackground: true,
      notCloseByTouchInShadow: true,
      closeButtonDelay: true,
      showSound: url('starter_pack', 'starter_pack_effect'),
    });
    if (this.button) Lottery.addIcon(this.button);
    Lottery.addText(this);
  }

  protected override onOpened(): void {
    // Starts the pause that needDisplayWindow measures, and saves it, so that it holds after a
    // restart.
    mirvane.packManager.updateShowTime();
    logEvent(EVENTS.PACKWINDOW_OPENED);
  }

  private createContent(): Node {
    const { margin, icon, rewardsMargin } = styles.PackWindow;
    const picture = new Spine(json('starter_pack', 'pack_json'));
    // Skins are named by the stage as text; a pack whose stage has no skin keeps the default look.
    const skin = `${this.pack.stage}`;
    if (picture.hasSkin(skin)) picture.setSkin(skin);
    picture.setAnimationAndIdleAfter('open', 'idle');
    this.rewards = RewardsListComponent.create(new RewardsList(this.pack.reward as RewardMap), {
      font: styles.FONTS.PACKWINDOW_LABEL_TEXT,
      iconDimensions: icon,
      iconWrap: icon,
      margin: rewardsMargin,
      textMargin: 0,
    });
    return Layout.create([picture, this.rewards], { direction: VERTICAL, margin, x: 0 });
  }

  override onShow(): void {
    super.onShow();
    // Held back so that the rewards come out once the pack has had 800 ms to open.
    this.rewards.showUp(OPENING);
  }
}
