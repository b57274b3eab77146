/*
 * Lets the view of a collected unit leave the board in one of three ways: flying to a counter,
 * flying to the hero who eats it, or jumping into a building. The two exported functions bind a
 * component's hooks to these flights. Before a flight the view drops its running actions and its
 * additional views, so that nothing else moves it on the way, and the flight ends in removeSelf().
 * Where the hero or the board is missing, view.onRemove() takes the flight's place.
 */
import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import { call, easeInOut, removeSelf, sequence } from '../../../engine/actions/index.ts';
import { Node } from '../../../engine/Node.ts';
import { once } from '../../../engine/util/callbacks.ts';
import { animateCollect } from '../../../framework/ui/animations/animateCollect.ts';
import { JumpAnimation } from '../../../framework/ui/animations/JumpAnimation.ts';
import { CellScrollAction } from '../../../framework/ui/scroll/CellScrollAction.ts';
import { IsoToScreen } from '../../../map2d/iso.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import type { Collectible } from '../../components/Collectible.ts';
import type { ResourceCollectible } from '../../components/ResourceCollectible.ts';

// How units leave the board that a tap has collected. What they are worth is the player's already.

const LANDING = url('main', 'fruit_fly_finish_effect');
/** They are counted at places of their own, where there are any. */
const HARVEST = ['fruit', 'fmresource'];
const MEAL_SCALE = 0.6;
const JUMP_SECONDS = 0.5;

const bindCollectible = bindHooks<Collectible, UnitView>({
  onCollection: flyToHarvest,
  onFeed: flyToHero,
});
const bindResource = bindHooks<ResourceCollectible, UnitView>({ onCollection: jumpIntoBuilding });

export function CollectibleView(component: Collectible, view: UnitView): void {
  bindCollectible(component, view);
}

export function ResourceCollectibleView(component: ResourceCollectible, view: UnitView): void {
  bindResource(component, view);
}

function flyToHarvest(view: UnitView, done: () => void): void {
  const type = view.unit.getType() ?? '';
  const isHarvest = HARVEST.includes(type);
  // The harvest shows its new amount also when the picture never gets there.
  const finish = once(done);
  view.stopAllActions();
  view.removeAdditionalViews();
  // The cleaner and the sequence below share this callback, so whichever comes first calls `done`,
  // and once() swallows the other.
  view.addCleaner(finish);
  const options = {
    path: true,
    adjustToTarget: true,
    collectEffect: true,
    ...(isHarvest && { sound: LANDING }),
  };
  view.runAction(
    sequence(animateCollect(view, isHarvest ? type : 'default', options), call(finish), removeSelf()),
  );
}

/** It rides on a carrier, which shrinks on its way to the hero. */
function flyToHero(view: UnitView, hero: UnitView | undefined): void {
  const { parent } = view;
  if (!hero || !parent) {
    view.onRemove();
    return;
  }
  view.stopAllActions();
  view.removeAdditionalViews();
  const carrier = parent.addChild(new Node());
  // The carrier stands at the view's centre before the view moves in, so the picture shrinks about
  // its own middle and not about a corner.
  carrier.setPosition(view.getCenterPos());
  const flight = animateCollect(carrier, hero, { scale: MEAL_SCALE });
  view.replaceParentSamePlace(carrier, { keepScale: true });
  carrier.runAction(
    sequence(
      flight,
      call(() => hero.unit.onSqueeze()),
      removeSelf(),
    ),
  );
}

function jumpIntoBuilding(view: UnitView, building: Unit): void {
  const { unit } = view;
  const board = unit.game.map.getView();
  if (!board) {
    view.onRemove();
    return;
  }
  // JumpAnimation gets a way to go, not a place: a unit at 5, 5 and a building at 2, 3 give
  // IsoToScreen(-3, -2). The centre of a building over several cells is added to that; one without
  // MultiCell adds nothing.
  const way = IsoToScreen(building.x! - unit.x!, building.y! - unit.y!);
  const center = building.findComponent('MultiCell')?.getCenter() ?? { x: 0, y: 0 };
  const to = { x: way.x + center.x, y: way.y + center.y };
  view.stopAllActions();
  view.removeAdditionalViews();
  board.scroll?.runAction(new CellScrollAction({ x: building.x!, y: building.y! }).easing(easeInOut(2)));
  view.replaceParentSamePlace(board.animations, { keepScale: true });
  view.runAction(sequence(new JumpAnimation(JUMP_SECONDS, to, styles.UnitView.spawnHeight), removeSelf()));
}
