/*
 * Shows the level just earned with its prize, and carries out the step to that level when it
 * closes. The bundles are listed first, then onWindowLoaded builds the content and fills the
 * parts, onShow fades them in one by one, and beforeCloseAnimation moves the level on and gives
 * the prize. The keys of the parts are also the names of entries in styles.LevelUpWindow, which
 * supply position, delay and duration, so both sides must change together.
 */
import { styles } from '../../boot/base/styles.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { delay, fadeIn, sequence, show } from '../../engine/actions/index.ts';
import { Node } from '../../engine/Node.ts';
import { RewardsListComponent } from '../../framework/rewards/RewardsListComponent.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { generateOnlyText, generateTTFText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import type { GameLevel } from '../game/GameLevel.ts';
import { findGuest, HERO } from './levelUpGuest.ts';

const emotion = 'happy';

/**
 * A person without an entry in bundles has nothing to wait for and counts as ready.
 */
function isReady(person: string): boolean {
  const name = `person_${person}`;
  return !bundles[name] || mirvane.bundleLoader.isLoaded(name);
}

/** The player has earned the next level. It begins, and its prize is his, as the window closes. */
export class LevelUpWindow extends Window {
  private rewards!: RewardsListComponent;
  private readonly box = new Node();
  /** By their entries in the window's table. */
  private parts!: Record<'title' | 'value' | 'rewards', Node>;

  constructor(
    private readonly gameLevel: GameLevel,
    /** Of the board, for reports. */
    private readonly levelHash?: string,
  ) {
    super();
  }

  override listBundles(): readonly string[] {
    const guest = findGuest();
    return ['levelupwindow', ...(isReady(guest) ? [`person_${guest}`] : [])];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'LevelUpWindow',
      content: this.createContent(),
      noBackground: true,
      tapToContinue: true,
      closeButtonDelay: true,
      person: this.choosePersons(),
      openSound: url('levelupwindow', 'levelup_effect'),
    });
  }

  /** The dwarf was there first; later he stands opposite the newest hero, whose pictures nobody waits for. */
  private choosePersons() {
    const dwarf = { role: HERO, emotion };
    const guest = findGuest();
    // At level 1, or while the guest's pictures are not loaded, the dwarf stands alone on the
    // left; otherwise the guest takes the left and he moves to the right.
    if (this.gameLevel.getLevel() === 1 || !isReady(guest)) return { left: dwarf };
    return { left: { role: guest, emotion }, right: dwarf };
  }

  private createContent(): Node {
    const { box, gameLevel } = this;
    const { width, height, title } = styles.LevelUpWindow;
    const { LEVELUPWINDOW_TITLE_TEXT, LEVELUPWINDOW_VALUE_TEXT } = styles.FONTS;
    box.setContentSize(width, height);
    box.setAnchorPoint(0.5, 0.5);
    const medal = new Spine(json('levelupwindow', 'levelup_json'));
    medal.setAnimationAndIdleAfter('animation', 'idle');
    box.addChild(medal).setPosition(width / 2, height / 2);
    const label = generateOnlyText('LevelUpWindow.title', LEVELUPWINDOW_TITLE_TEXT);
    label.fitTo(title.width, title.height);
    this.parts = {
      title: label,
      value: generateTTFText(gameLevel.getNextLevel(), LEVELUPWINDOW_VALUE_TEXT),
      rewards: this.createRewards(),
    };
    for (const [name, part] of Object.entries(this.parts)) {
      box.addChild(part);
      part.setPositionRound(styles.LevelUpWindow[name as keyof typeof this.parts]);
    }
    return box;
  }

  private createRewards(): Node {
    const { margin, small } = styles.LevelUpWindow.rewards;
    const font = styles.FONTS.LEVELUPWINDOW_REWARD_TEXT;
    // The prize is read while the content is built, so before moveToNextLevel runs; the same
    // component hands it over at the close.
    this.rewards = RewardsListComponent.create(this.gameLevel.levelUpPrize(), {
      font,
      columns: 6,
      noPrefix: true,
      small,
      textDirection: HORIZONTAL,
    });
    const title = generateOnlyText('RewardsListComponent.rewardTitle', font);
    return Layout.create([title, this.rewards], { direction: VERTICAL, margin, x: 0 });
  }

  override onShow(): void {
    super.onShow();
    for (const [name, part] of Object.entries(this.parts)) {
      const { delay: wait, duration } = styles.LevelUpWindow[name as keyof typeof this.parts];
      // Each part goes back to hidden and transparent first, so the entrance starts from the
      // beginning even if onShow runs again.
      part.stopAllActions();
      // The rewards part is a layout of several nodes, and fading only the outer one would leave
      // its children fully visible.
      part.setCascadeOpacityEnabledRecursively(true);
      part.visible = false;
      part.opacity = 0;
      // The part was made invisible above, so show() must come before the fade or nothing would
      // appear.
      part.runAction(sequence(delay(wait), show(), fadeIn(duration)));
    }
  }

  /**
   * The level moves on first, then the rewards are received, and only then does their animation
   * start. It is given done, so the closing goes on when the animation calls it and not straight
   * away.
   */
  override beforeCloseAnimation(done: () => void): void {
    this.gameLevel.moveToNextLevel(this.levelHash);
    this.rewards.receiveRewards();
    this.rewards.receiveRewardsAnimation(done);
  }
}
