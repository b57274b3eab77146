import { late } from '../../boot/resources/lateScripts.ts';
import { host } from '../../engine/host.ts';
import { SLOT_MAIN } from '../../levels/slots.ts';
import { mirvane } from '../../mirvane.ts';
import { FORCES } from '../hud/forces/forcesTable.ts';
import { isToLearn, runsLow } from './lowEnergy.ts';

const shop = late(() => import('./LivesShopWindow.ts'));

const PAUSE = 500;

/** When the island's energy runs low for the first time, the player is shown where there is more, and gets some. */
export function watchLowEnergy(): void {
  const lives = mirvane.livesBySlots[SLOT_MAIN]!;
  lives.teachWhereToBuy = teach;
  lives.onChangeAmountListeners.set('lesson', () => {
    if (runsLow(lives)) teach();
  });
}

/** A lesson that ends at a closed door would begin again and again. It waits for what it leads to. */
function isShopThere(): boolean {
  if (!shop.areThere()) return false;
  let bundles: readonly string[] = [];
  shop(({ LivesShopWindow }) => {
    bundles = ['windows', ...new LivesShopWindow(true).listBundles()];
  });
  const isThere = mirvane.bundleLoader.isAllLoaded(bundles);
  if (!isThere) mirvane.lateBundles.hold(bundles);
  return isThere;
}

function teach(): void {
  const { forces, menuBar, meta } = mirvane;
  const force = FORCES.BUY_ENERGY_ICON;
  const counter = menuBar.items.find(({ config }) => config.force === force);
  meta.displayIfFree({
    focus: 'LivesMenuBarItemForce',
    control: 'MenuBarLivesItem',
    filter: () => counter?.stopped === false && isToLearn() && isShopThere(),
    actions: [
      (next) => void host.setTimeout(next, PAUSE),
      (next) => counter!.onShowForce(next),
      (next) => {
        // Only who has taken his energy has learned it.
        forces.clearForce(force.id);
        meta.openWindow(next, () => shop(({ LivesShopWindow }) => new LivesShopWindow(true).open()));
      },
    ],
  });
}
