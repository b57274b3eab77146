/*
 * Shows the racers' cards in a column and moves them when the order changes. Building lays the
 * cards out once and keeps the resulting points as fixed slots; from then on the cards are sorted
 * and sent to those slots. Changes from the competition pass through a short timer, so a burst of
 * results leads to one sorting. The view must be built before addTo, which places it, sorts the
 * cards for the first time and connects it to the competition, the game and the controls.
 */
import { styles } from '../../boot/base/styles.ts';
import { whenShow } from '../../boot/Environment.ts';
import { frame } from '../../boot/resources/links.ts';
import { easeInOut, moveBy } from '../../engine/actions/index.ts';
import type { EventEmitter } from '../../engine/EventEmitter.ts';
import type { Point } from '../../engine/geometry.ts';
import { host } from '../../engine/host.ts';
import { Node } from '../../engine/Node.ts';
import type { Competition } from '../../features/missions/competition/Competition.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { makeHideable } from '../../framework/ui/views/HideHandler.ts';
import { mirvane } from '../../mirvane.ts';
import { TournamentPlayerView } from './TournamentPlayerView.ts';

const LISTENER = 'tournamentPlayers';
export const PLAYERS_CONTROL = 'tournamentPlayersView';
/** Milliseconds: several results that come together move the cards once. */
const TOGETHER = 10;
/** Of half the scene. */
const LEAVE = 0.025;

/** All who race each other in a level, the first one at the top. */
export class TournamentPlayersView extends Node {
  private views: TournamentPlayerView[] = [];
  /** From the bottom up. */
  private positions: readonly Point[] = [];
  private isDue = false;

  constructor(private readonly competition: Competition) {
    super();
  }

  override build(): void {
    const { competition } = this;
    const { padding, margin } = styles.TournamentPlayersView;
    // Called for its effect on the competition, as the returned place is dropped; the results are
    // read right after it.
    competition.calcPlace();
    this.views = competition.results.map((player) => TournamentPlayerView.create(player, competition));
    const column = Layout.create(this.views, { direction: VERTICAL, reversed: true, margin, padding, x: 0 });
    this.setContentSize(column.getContentSize());
    this.setAnchorPoint(0, 1);
    this.addChild(column, 1).setPosition(this.width / 2, this.height / 2);
    // The points are copied out before any card moves. Later they belong to the slots and no
    // longer to the cards that stood there.
    this.positions = this.views.map((view) => view.getPosition());
    this.createBg();
  }

  createBg(): void {
    const background = createScale9Sprite(frame('tournament', 'tournament_bg_png'), Scale9Rect.TwoPixelXY);
    background.setContentSize(this.getContentSize());
    this.addChild(background).setPosition(this.width / 2, this.height / 2);
  }

  /** Stands at the left edge, and leaves with the other controls. */
  addTo(scene: Node, game: EventEmitter<{ stop: [] }>): this {
    const { competition } = this;
    const { meta } = mirvane;
    const { x, y } = styles.TournamentPlayersView;
    scene.addChild(this, 1).setPositionRound({ x, y });
    const sort = whenShow(this.createListener(() => this.onChangeResults()));
    competition.onChangeResultsListeners.set(LISTENER, () => {
      // The first result starts the timer and the others ride along: results at 0, 4 and 9
      // milliseconds give one sorting at about 10.
      if (this.isDue) return;
      this.isDue = true;
      host.setTimeout(() => {
        // Lowered before sorting, so that a result arriving from then on starts a new timer and is
        // not lost.
        this.isDue = false;
        sort();
      }, TOGETHER);
    });
    this.addCleaner(() => competition.onChangeResultsListeners.delete(LISTENER));
    // The cards were laid out in the order of the results, while the slots count from the bottom,
    // so they have to be sorted once at the start.
    this.onChangeResults();
    game.on('stop', () => this.afterOnChangeOutcome(), this);
    meta.registerControl(PLAYERS_CONTROL, makeHideable<Node>(this, HORIZONTAL));
    this.addCleaner(() => meta.removeControl(PLAYERS_CONTROL));
    return this;
  }

  /** The last one stands at the bottom, and the first one before all others. */
  onChangeResults(): void {
    const { competition, positions } = this;
    competition.calcPlace();
    // Found by identity: a card must hold the very object that stands in the results, or its place
    // would be -1.
    const placeOf = ({ player }: TournamentPlayerView) => competition.results.indexOf(player);
    // Sorts the last place to the front. With results a, b, c the card c gets slot 0 at the bottom
    // and zOrder 1, and a gets slot 2 and zOrder 3, so a better card passes over the others.
    this.views.sort((a, b) => placeOf(b) - placeOf(a));
    for (const [slot, view] of this.views.entries()) {
      view.zOrder = slot + 1;
      view.animateReorder(positions[slot]!);
    }
  }

  afterOnChangeOutcome(): void {
    // With a scene width of 1000 the column moves 0.025 * 1000 / 2 = 12.5 to the left. Without a
    // parent the width is 0 and it stays in place.
    const width = this.parent?.width ?? 0;
    this.runAction(moveBy(1, (-LEAVE * width) / 2, 0).easing(easeInOut(1.5)));
  }

  animateResults(amount: number): void {
    this.views.find(({ player }) => player.player)?.animateResult(amount);
  }
}
