/*
 * Keeps a panel with the wished ingredients under a guest, and animates what he is given. The
 * panel is built anew on each recipe change, and first once the view is placed. An exchange
 * collects the views of the taken units, squeezes the guest, and after a pause sends those views
 * to his middle, where each one removes itself.
 */
import { styles } from '../../../boot/base/styles.ts';
import { url } from '../../../boot/resources/links.ts';
import { delay, easeOut, moveTo, removeSelf, sequence } from '../../../engine/actions/index.ts';
import { getDistance } from '../../../engine/geometry.ts';
import { PlaySound } from '../../../framework/ui/animations/PlaySound.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Customer } from '../../components/Customer.ts';
import { gameOf } from '../../components/gameOf.ts';
import { InfoView } from '../info/InfoView.ts';
import { whenPlaced } from './later.ts';

/** What the guest takes flies to him, one after another. Seconds, and the way that needs no haste. */
const FLIGHT = { begin: 0.7, apart: 0.3, length: 0.7, distance: 600 };

const bind = bindHooks<Customer, UnitView>({
  onRecipeChanged: showWishes,
  onExchange: takeIn,
  onPresent(view) {
    const [panel] = view.getAdditionalView('ingredients')?.children ?? [];
    if (panel) gameOf(view.unit).makeNodeVisible(panel);
  },
});

/** A guest shows what he wishes for, and takes it before the player's eyes. */
export function CustomerView(component: Customer, view: UnitView): void {
  bind(component, view);
  whenPlaced(view, () => showWishes(view));
}

function showWishes(view: UnitView): void {
  const { unit } = view;
  const { recipe, areWishesHidden } = unit.findComponent('Customer') ?? {};
  // No recipe and hidden wishes both take down a panel that may still be there from before.
  if (!recipe || areWishesHidden) {
    view.removeAdditionalView('ingredients');
    return;
  }
  const panel = InfoView.create({ ingredients: recipe.ingredients }, unit);
  panel.setAnchorPoint(0.5, 0);
  panel.setPosition(view.width / 2, view.height + styles.InfoView.dy);
  panel.onTap = () => void unit.handleClick();
  view.insertAdditionalView('ingredients', panel);
}

function takeIn(view: UnitView, taken: readonly Unit[]): void {
  // The views are gathered before the pause; a unit without one is simply left out.
  const flying = taken.flatMap((unit) => unit.onGetView() ?? []);
  view.unit.squeeze();
  view.scheduleOnce(() => {
    const layer = mirvane.scenes.getMovingNode(view);
    if (!layer) return;
    const goal = layer.convertToNodeSpace(
      view.convertToWorldSpace({ x: view.width / 2, y: view.height / 2 }),
    );
    for (const [index, each] of flying.entries()) {
      each.replaceParentSamePlace(layer, { keepScale: true });
      each.stopAllActions();
      // Every flight lasts equally long, so distance only changes the easing: 300 away gives a
      // rate of 1, 1200 away gives 2.
      const rate = Math.max(1, getDistance(each.getPosition(), goal) / FLIGHT.distance);
      const fly = moveTo(FLIGHT.length, goal.x, goal.y).easing(easeOut(rate));
      const arrive = new PlaySound(url('guests', 'exchange_effect'));
      // The delay grows with the index, so a third item waits 0.6 seconds longer than the first.
      each.runAction(sequence(delay(FLIGHT.apart * index), fly, arrive, removeSelf()));
    }
  }, FLIGHT.begin);
}
