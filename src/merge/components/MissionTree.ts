/*
 * Ties a unit on the board to a mission and that mission's local pass. Right after construction a
 * zero timeout starts the mission if it is not there yet and hooks into the pass, whose updates
 * then set or remove a reward mark on the unit. A tap opens the mission's window. When the level
 * shown to the player differs from the unit's stage, canGrow allows grow to swap the unit for one
 * of that stage and to drop gifts around it.
 */
import { frame, url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { host, type TimerId } from '../../engine/host.ts';
import type { Mission } from '../../features/missions/Mission.ts';
import { compoundMissionType, type MissionType } from '../../framework/core/missionTypes.ts';
import type { LocalPass } from '../../map2d/BoardGame.ts';
import { gameEvent } from '../../map2d/gameEvents.ts';
import { LAYER_UNITS } from '../../map2d/layers.ts';
import { RADIUS_SMALL } from '../../map2d/search/findEmptySlot.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { mirvane } from '../../mirvane.ts';
import { Prizes } from '../../units/prizes/Prizes.ts';
import { MISSION_TREE_CLOSED } from '../game/events.ts';
import type { Component } from './Component.ts';
import { gameOf } from './gameOf.ts';
import { openAtUnit } from './openAtUnit.ts';

const notStarted = composed(
  ['ExpeditionPass', 'SnailFeast'] as readonly string[],
  (name) => `MissionNotStarted.${name}`,
);
/** Milliseconds in which the player sees it answer the tap. */
const WINDOW_DELAY = 300;

/** Stands for a mission of its board: it begins it, opens its window, and grows with each level that the player has seen. */
export class MissionTree implements Component {
  readonly kind = 'MissionTree';
  private readonly beginning: TimerId;
  private pass: LocalPass | undefined;

  constructor(readonly unit: Unit) {
    // By then it stands on its cell.
    this.beginning = host.setTimeout(() => this.join(), 0);
  }

  /** The new tree takes its place. */
  onReplace(successor: Unit): void {
    this.unit.onRemove();
    this.unit.game.map.onAdd(LAYER_UNITS, successor.x!, successor.y!, successor);
  }
  onChangeProgress(): void {}

  /**
   * On a page with a mission type of its own, the two types are joined, so the same tree stands
   * for a different mission there.
   */
  get missionType(): MissionType {
    const { missionType } = gameOf(this.unit).page;
    const child = this.unit.getData().mission!;
    return missionType === undefined ? child : compoundMissionType(child, missionType);
  }

  getMission(): Mission | undefined {
    return mirvane.missionManager.findByType(this.missionType);
  }

  private join(): void {
    // A mission that exists already is kept, so a reloaded or newly grown tree joins it instead of
    // starting it over.
    if (!this.getMission()) mirvane.missionManager.manualStart(this.missionType, { fromMissionTree: true });
    this.pass = this.getMission()?.logic?.localPass;
    if (!this.pass) return;
    this.pass.onUpdate = () => this.update();
    this.pass.onChangeProgress = () => this.onChangeProgress();
    // The hooks report only later changes; the state found on joining has to be applied by hand.
    this.update();
    this.onChangeProgress();
  }

  destructor(): void {
    host.clearTimeout(this.beginning);
    if (!this.pass) return;
    // The pass belongs to the mission, not to the unit, and would otherwise go on calling a tree
    // that is gone.
    this.pass.onUpdate = () => {};
    this.pass.onChangeProgress = () => {};
  }

  /** A mark says that rewards wait. */
  private update(): void {
    const { pass, unit } = this;
    const isMarked = unit.prizes !== undefined;
    const hasRewards = !!pass && pass.countAvailableRewards() > 0;
    // The prizes are touched only when the mark has to appear or go; a rise from two waiting
    // rewards to three changes nothing.
    if (isMarked === hasRewards) return;
    unit.setPrizes(hasRewards ? { sprite: frame('merge', 'prize_exclamation') } : undefined);
  }

  /** In percent, as far as there is anything to do. */
  calcPercent(): number | undefined {
    const { pass, unit } = this;
    const goal = pass?.levels[unit.stage]?.goal;
    if (!pass || !goal) return undefined;
    // For a tree of stage 2 with a goal of 40, progress 10 at level 2 gives 25; level 3 gives 100
    // and level 1 gives 0. A missing or zero goal has returned before the division.
    const { level, progress } = pass.progress;
    return level === unit.stage ? (100 * progress) / goal : level > unit.stage ? 100 : 0;
  }

  private getShownStage(): number | undefined {
    const { pass, unit } = this;
    // The level can run past the last picture: a family of five units stops at stage 4.
    return pass && Math.min(pass.shownProgress.level, unit.getFamily().units.length - 1);
  }

  /**
   * Must hold before grow is called, which takes the shown stage and the unit's cell for granted.
   */
  canGrow(): boolean {
    const stage = this.getShownStage();
    return stage !== undefined && stage !== this.unit.stage && this.unit.isOnBoard();
  }

  /** What falls from the new tree lies on the board in the same turn, and is seen after the delay. Answers how much it is. */
  grow(delay: number): number {
    const { unit } = this;
    const game = gameOf(unit);
    // Cell and stage are noted while the old tree still stands, since its successor is put there
    // after the removal.
    const cell = { x: unit.x!, y: unit.y! };
    const stage = this.getShownStage()!;
    unit.remove(true);
    const successor = game.put({ code: unit.code, stage }, cell);
    game.onUnitAvailable(successor);
    // Only prizes that are units can lie on the board, and no more than it has room for once the
    // successor stands: five gifts with three empty slots become three, and 3 is the answer.
    const gifts = Prizes.Generate(game.page.board.treeGifts)
      .filter((prize) => 'code' in prize)
      .slice(0, game.map.countEmptySlots());
    game.spawn(gifts, successor, { radius: RADIUS_SMALL, delay });
    this.onReplace(successor);
    return gifts.length;
  }

  /**
   * The mark is no prize to be taken, so a tap on it counts as a tap on the tree.
   */
  handlePrizes(): boolean {
    return this.handleClick();
  }

  handleClick(): boolean {
    const { unit } = this;
    const mission = this.getMission();
    const { view } = mission?.record ?? {};
    if (!mission?.isRunning() || !view) {
      // The hint's text is chosen by the mission's name; a type without a known mission gets no
      // hint.
      const name = mirvane.missions.get(this.missionType)?.name;
      if (name) unit.game.centerHint.create({ text: notStarted(name) });
      return false;
    }
    unit.squeeze();
    mirvane.audio.playSound(url('main', 'click_effect'));
    openAtUnit(
      unit,
      {
        focus: 'missionWindow',
        delay: WINDOW_DELAY,
        onClosed: () => gameEvent(MISSION_TREE_CLOSED, { affected: unit }),
      },
      () => view(mission),
    );
    return true;
  }
}
