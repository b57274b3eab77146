import { Node } from '../../engine/Node.ts';
import { mirvane } from '../../mirvane.ts';
import { boosterTypes } from '../boosters/boosterTypes.ts';
import type { Booster } from '../boosters/buttons/Booster.ts';
import type { LevelGame } from '../game/LevelGame.ts';
import type { FlyingAd } from './FlyingAd.ts';
import { FlyingAdView } from './FlyingAdView.ts';

const MOVES = 3;

/** What came flying is used at once; when the level has ended meanwhile, the player keeps it. */
function useBooster(game: LevelGame, id: number): void {
  if (game.prolongation.isOver()) return;
  const boosters = mirvane.boosters!;
  switch (id) {
    case boosterTypes.COMBO:
      boosters.take(id);
      game.parts.match3?.addRandomCombo(1, {});
      break;
    case boosterTypes.MOVES:
      boosters.take(id);
      game.addMoves(MOVES, { animate: true });
      break;
    default:
      (boosters.getBoosterById(id) as Booster | undefined)?.execute();
  }
}

/** The small bonus comes while the player thinks. */
export function flyOverLevel(ad: FlyingAd, game: LevelGame, scene: Node): void {
  const { level, parts } = game;
  ad.reset({
    kind: 'level',
    get moves() {
      return game.beginMoves - game.moves;
    },
    get canDiscover() {
      const isMistaken = (parts.differences?.inflamer.value ?? 0) > 0;
      return level.episodeNo !== 0 || level.levelNo >= (isMistaken ? 2 : 3);
    },
    isBusy: () => game.counter.isActive(),
    use: (id) => useBooster(game, id),
  });
  game.userStatus.on('inactive_very_short', () => ad.update());
  game.on('outcome', () => ad.disable());
  scene.addChild(FlyingAdView.create(ad, scene));
  // Games that show their moves elsewhere have a nearer target for them.
  const middle = scene.addChild(new Node());
  middle.setPosition(scene.width / 2, scene.height / 2);
  mirvane.aims.registerTarget(['field', 'moves'], middle);
}
