/*
 * Draws one reward of a level, free or premium, and what lies on top of it: a tint while it is
 * ahead, a check mark once it is gained, otherwise a button, with a shine if it can be taken now.
 * The state is derived from the logic whenever updateState is called and is not watched in
 * between, so it has to be called after a change. A press either offers the ticket or takes the
 * reward from the logic and opens it in the same turn.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { composed, textKey } from '../../../boot/resources/names.ts';
import {
  call,
  delay,
  moveBy,
  repeatForever,
  rotateBy,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import { Color } from '../../../engine/Color.ts';
import { host } from '../../../engine/host.ts';
import type { Listener } from '../../../engine/input/Listener.ts';
import { onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { openRewards } from '../../../framework/rewards/openRewards.ts';
import { type RewardMap, RewardsList } from '../../../framework/rewards/RewardsList.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { FingerView } from '../../../framework/ui/dialogues/FingerView.ts';
import { fitToBox } from '../../../framework/ui/kit/arrange.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { listClick } from '../../../framework/ui/scroll/listClick.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import { mirvane } from '../../../mirvane.ts';
import { offerTicket } from './offerTicket.ts';
import type { PassMissionLogic } from './PassMissionLogic.ts';

const SHINE = json('main', 'reward_shine_json');
const SHINE_SCALE = 0.5;
const AHEAD = new Color(150, 175, 220);
const AHEAD_OPACITY = 140;
/** How likely one of all that can be claimed rocks when it is at its highest, and how far it leans. */
const ROCKING = { chance: 0.7, angle: 10, seconds: 0.25 };
/** A drag that begins on an icon scrolls. */
const LETS_SCROLL = { ...listClick, ignoreOnTouchMovedThreshold: 10 };
const moreItems = composed(['star', 'crystal'], (item) => `PassWindow.moreItemsToolTip.${item}`);

/** "ahead": its level was not reached. "locked": it needs the ticket. */
type State = 'ahead' | 'fresh' | 'locked' | 'gained';

/** A picture of a reward with its amount. */
export function makeRewardPicture(reward: RewardMap): Node {
  const { picture: box, size, text: place } = styles.PassRewardIcon;
  // Only the first entry is pictured, so a reward needs at least one, and further ones would not
  // be seen.
  const [first] = new RewardsList(reward).listRewards();
  const node = new Node();
  node.setContentSize(size, size);
  node.setAnchorPoint(0.5, 0.5);
  const picture = first!.getIcon();
  fitToBox(picture, box);
  node.addChild(picture).setPosition(size / 2, size / 2);
  node
    .addChild(generateTTFText(first!.getText('x'), styles.FONTS.PASS_REWARD_TEXT), 1)
    .setPositionRound(place);
  return node;
}

/** A reward of a level, which the player can take once he has reached it. */
export class PassRewardIcon extends Node {
  private readonly prize: Node;
  /**
   * Undefined until the first updateState, which therefore never takes its early return.
   */
  private state: State | undefined;
  /** What the state adds. */
  private addition: Node | undefined;
  private shine: Node | undefined;
  private clickListener: Listener | undefined;

  constructor(
    private readonly logic: PassMissionLogic,
    readonly level: number,
    readonly isPremium: boolean,
  ) {
    super();
    const { reward, premiumReward } = logic.levels[level]!;
    this.prize = makeRewardPicture(isPremium ? premiumReward : reward);
  }

  override build(): void {
    const { size } = styles.PassRewardIcon;
    this.setContentSize(size, size);
    this.setAnchorPoint(0.5, 0.5);
    this.addChild(this.prize, 1).setPosition(size / 2, size / 2);
    this.updateState();
  }

  isClaimable(): boolean {
    // Answers from the last updateState, not from the logic: a reward taken since then still
    // counts as claimable until the icon is refreshed.
    return this.state === 'fresh';
  }

  private findState(): State {
    const { logic, level, isPremium } = this;
    // Goes by the progress that was shown, although the logic grants the reward as soon as the
    // points are earned. So an icon opens only when its level has been played: with a shown level
    // of 3, levels 0 to 2 are open and 3 is still ahead.
    if (logic.shownProgress.level <= level) return 'ahead';
    // The level is reached, so a missing reward can only mean that it was taken. This is asked
    // before the ticket, as an untaken premium reward waits even without one.
    if (!logic.hasReward(level, isPremium)) return 'gained';
    return isPremium && !logic.hasPremium() ? 'locked' : 'fresh';
  }

  updateState(): void {
    const state = this.findState();
    // Without this, each refresh would build the button anew and start the shine and the hopping
    // from the beginning.
    if (state === this.state) return;
    this.state = state;
    this.clear();
    const { size } = styles.PassRewardIcon;
    // Must follow clear, which would remove the tooltip made here.
    this.setAhead(state === 'ahead');
    if (state === 'gained') this.addition = this.makeMark();
    else if (state !== 'ahead') this.addition = this.makeClaimable();
    // Layers from back to front: shine, prize at 1, addition at 2, finger at 3.
    if (this.addition) this.addChild(this.addition, 2).setPosition(size / 2, size / 2);
    if (state === 'fresh') this.addShine();
  }

  private clear(): void {
    const { size } = styles.PassRewardIcon;
    this.addition?.removeFromParent();
    this.addition = undefined;
    this.shine?.removeFromParent();
    this.shine = undefined;
    // This listener sits on the icon itself, so it does not go away with the addition.
    this.clickListener?.remove();
    mirvane.tooltipManager.remove(this);
    // Stopping can catch the prize in the middle of a hop or a turn, so its place and angle are
    // set back as well.
    this.prize.stopAllActions();
    this.prize.setPosition(size / 2, size / 2);
    this.prize.rotation = 0;
  }

  private setAhead(isAhead: boolean): void {
    for (const node of this.prize.children) {
      // Written in both cases, since a prize that was dimmed before has to get its full opacity
      // and colour back.
      node.opacity = isAhead ? AHEAD_OPACITY : 255;
      node.color = isAhead ? AHEAD : styles.COLORS.WHITE;
    }
    const { collectItemName } = this.logic.mission.record;
    if (!isAhead || !collectItemName) return;
    const { LOCATION, SIZE } = styles.UI.Tooltip;
    mirvane.tooltipManager.create(this, {
      text: moreItems(collectItemName as 'star' | 'crystal'),
      position: LOCATION.above,
      size: SIZE.medium,
      ...LETS_SCROLL,
    });
  }

  private makeMark(): Node {
    const mark = new Sprite(frame('reward_icons', 'checkmark_png'));
    mark.color = styles.COLORS.GREEN;
    fitToBox(mark, styles.PassRewardIcon.mark);
    return mark;
  }

  private makeClaimable(): Node {
    const { button, size } = styles.PassRewardIcon;
    const claim = () => this.claimReward();
    const node = new Node();
    node.setContentSize(size, size);
    node.setAnchorPoint(0.5, 0.5);
    const { width, height, x, y } = button;
    const type = styles.UI.Button.Images.small_button_green;
    const label = { type, width, height, text: textKey('Claim'), onClicked: claim, ...LETS_SCROLL };
    node.addChild(Button.create(label)).setPosition(x, y);
    // The whole icon reacts like the button. For a locked reward both lead to the ticket, as
    // claimReward decides by the state.
    this.clickListener = onClick(this, claim, LETS_SCROLL);
    return node;
  }

  /** It shines, and hops a little, not all at once. Now and then it rocks as well. */
  private addShine(): void {
    const { size, hop } = styles.PassRewardIcon;
    const light = new Spine(SHINE, SHINE_SCALE);
    light.setAnimation(0, 'idle', true);
    this.addChild(light).setPosition(size / 2, size / 2);
    this.shine = light;
    // One round takes 4.5 seconds: 3 up, a chance to rock at the top, 1.5 down.
    const float = repeatForever(
      sequence(
        moveBy(3, 0, hop),
        call(() => this.rock()),
        moveBy(1.5, 0, -hop),
      ),
    );
    this.prize.runAction(
      sequence(
        delay(1.5 * host.random()),
        call(() => this.prize.runAction(float)),
      ),
    );
  }

  private rock(): void {
    const { chance, angle, seconds } = ROCKING;
    // The chance is shared among all available rewards: 0.7 for a single one, 0.1 for each of
    // seven. So however many there are, about the same number rock per round.
    if (host.random() >= chance / this.logic.countAvailableRewards()) return;
    // The turns add up to zero, so the prize stands upright again after one second, before the way
    // down is over.
    const turns = [angle, -angle, angle, -angle].map((turn) => rotateBy(seconds, turn));
    this.prize.runAction(sequence(...turns));
  }

  /** Its level has just been reached. */
  openAnimation(): void {
    this.runAction(sequence(scaleTo(0.2, 1.2), scaleTo(0.2, 1)));
  }

  /** The reward is given in the turn in which it is taken. */
  private claimReward(): void {
    const { logic, level, isPremium } = this;
    if (this.state === 'locked') {
      offerTicket(logic);
      return;
    }
    // Undefined if the reward is already taken or there is no room for it. Then nothing happens,
    // and a reward without room stays available.
    const reward = logic.takeLevelReward(level, isPremium);
    if (!reward) return;
    // Taking has already cleared the reward in the logic, so this is true right after the last
    // one, and the window closes before the reward opens.
    if (logic.checkComplete()) mirvane.windows.currentWindow()?.close();
    openRewards(reward, { toMainWorld: logic.mission.record.mainWorldReward });
  }

  addFinger(): FingerView {
    const { size } = styles.PassRewardIcon;
    // The icon keeps no hold of the finger, and clear leaves it alone. The caller has to remove
    // it, as PassProgress does when the window is shown again.
    const finger = FingerView.create();
    this.addChild(finger, 3).setPosition(size / 2, size / 2);
    finger.standardLoop({ delayOnBegin: true, delay: 2.5 });
    return finger;
  }
}
