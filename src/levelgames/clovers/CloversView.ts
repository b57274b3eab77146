/*
 * Shows the clovers won in a level for the running mission, as one element of a group whose
 * members appear in turn. Once added to a parent it listens for new clovers; each one asks the
 * group for a turn, then plays an animation chosen by mission type, and a sound.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { getTableRowIcon } from '../../features/missions/tables/createMissionTable.ts';
import { type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import type { GroupToggler } from '../../framework/ui/views/GroupToggler.ts';
import { RewardElementView } from '../../levels/views/RewardElementView.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelGame } from '../game/LevelGame.ts';

/** What the level has brought for the tournament that runs. */
export class CloversView extends RewardElementView {
  constructor(
    private readonly level: LevelGame,
    private readonly mission: Mission,
    private readonly toggler: GroupToggler,
  ) {
    super(level, {
      ...{ name: mission.name, targetName: `mission${mission.type}`, reward: 'clover' },
      ...{ icon: new Sprite(getTableRowIcon(mission.type)), control: 'rewardElementClover' },
    });
  }

  /**
   * Combos turn the icon and three other types make it grow. The rest get undefined, so
   * runAddedAnimation plays the sound alone.
   */
  static getAddedAnimation(type: MissionType) {
    const { TYPE_COMBO, TYPE_COLLECT_MARK, TYPE_BURN_NEARBY, TYPE_LETTER } = missionTypes;
    if (type === TYPE_COMBO) return RewardElementView.rotateAnimation;
    const growing: readonly MissionType[] = [TYPE_COLLECT_MARK, TYPE_BURN_NEARBY, TYPE_LETTER];
    return growing.includes(type) ? RewardElementView.growAnimation : undefined;
  }

  override addTo(parent: Node): this {
    super.addTo(parent);
    const { above, below } = styles.UI.Tooltip.LOCATION;
    this.joinGroup(this.toggler);
    // The level has a single slot for this listener, so a view added later takes the place of an
    // earlier one.
    this.level.onCloverAdded = this.createListener(() =>
      this.showInTurn(this.toggler, () => this.runAddedAnimation()),
    );
    // The tooltip hangs on the background, or on the icon where there is none.
    mirvane.tooltipManager.create(this.bg ?? this.icon, {
      text: textKey('CloversTooltip'),
      position: mirvane.config.name === 'taldric' ? above : below,
      hideHandler: this.hideable?.hideHandler,
    });
    return this;
  }

  runAddedAnimation(): void {
    // A level without a clover entry counts as 0.
    CloversView.getAddedAnimation(this.mission.type)?.(this, this.level.rewards.clover ?? 0);
    mirvane.audio.playSound(url('tournament', 'tournament_element_collected'));
  }
}
