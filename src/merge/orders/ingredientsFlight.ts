/*
 * Lets copies of an order's ingredient icons jump to its card, followed by a flash of light and
 * the card's new state. The work has two halves: the first runs at once and records the icons, the
 * second is returned for the caller to run when the card has come to rest. The card stays frozen
 * in between, so the returned function has to be called.
 */
import { styles } from '../../boot/base/styles.ts';
import { json, url } from '../../boot/resources/links.ts';
import { jumpTo, removeSelf, sequence } from '../../engine/actions/index.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/Node.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { mirvane } from '../../mirvane.ts';
import { IngredientOrderIcon } from './IngredientOrderIcon.ts';
import type { OrderIcon } from './OrderIcon.ts';

/** Seconds. */
const FLIGHT = 0.8;
const CARD_CHANGE = 0.1;
const ABOVE = 10;

/** Notes what flies and from where, and holds the card. The answer lets it fly. */
export function prepareIngredientsFlight(
  window: Window,
  card: OrderIcon,
  icons: readonly IngredientOrderIcon[],
): () => void {
  // Plain codes and places are kept instead of the icons, which may be replaced before the flight
  // begins.
  const flights = icons.map((icon) => ({ unit: icon.ingredient, from: placeOf(window, icon) }));
  card.setFreeze(true);
  return card.createListener(() => {
    // Measured only now, because scrolling has moved the card since the first half.
    const target = placeOf(window, card);
    for (const { unit, from } of flights) {
      const icon = IngredientOrderIcon.create({ code: unit.code, stage: unit.stage });
      icon.setScale(window.windowScale);
      window.addChild(icon, ABOVE).setPosition(from);
      const jump = jumpTo(FLIGHT, target.x, target.y, styles.OrderIcon.jumpHeight);
      icon.runAction(sequence(jump, removeSelf()));
    }
    window.scheduleOnce(() => showArrival(window, target), FLIGHT);
    // Where the window was built anew meanwhile, another card shows what has changed.
    card.scheduleOnce(() => {
      // Runs 0.9 seconds after the start, just behind the light at 0.8. The card is released
      // first, so that the update can show.
      card.setFreeze(false);
      card.updateState(card.maker);
    }, FLIGHT + CARD_CHANGE);
  });
}

function placeOf(window: Window, node: Node): Point {
  // Goes through world space, because the icons and the card hang under different parents. A node
  // of 160 by 140 gives its middle, 80 and 70.
  const middle = node.convertToWorldSpace({ x: node.width / 2, y: node.height / 2 });
  return window.convertToNodeSpace(middle);
}

function showArrival(window: Window, place: Point): void {
  mirvane.audio.playSound(url('merge', 'unit_desturction_effect'));
  const { scale } = styles.OrderIcon.arrival;
  const light = new Spine(json('orderswindow', 'ow_rewards_highlight_json'), scale * window.windowScale);
  light.setAnimation(0, 'animation');
  light.setCompleteListenerRemove();
  window.addChild(light, ABOVE).setPosition(place);
}
