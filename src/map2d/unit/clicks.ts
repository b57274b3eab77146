import { bundles } from '../../boot/resources/bundles.ts';
import { url } from '../../boot/resources/links.ts';
import { hasSound } from '../../boot/resources/resolve.ts';
import { host } from '../../engine/host.ts';
import type { UnitInfo } from '../../merge/components/UnitInfo.ts';
import { mirvane } from '../../mirvane.ts';
import type { Unit } from '../Unit.ts';

/** From this level of the game on, units can be sold. */
const MINIMAL_SELL_LEVEL = 6;
const ZOOM_SOUND_DELAY = 700;
const ZOOM_SOUNDS = 'zoom_sounds';

/** Answers whether the unit used the tap; otherwise its info panel opens. */
export function handleClick(unit: Unit): boolean {
  if (unit.code === 'decorator') return true;
  const { game } = unit;
  game.userStatus.reportUserAction();
  const worker = game.workers.findAssigned(unit);
  if (worker) {
    if (game.calcSpeedUpPrice(worker.getTimeLeft()) > 0 && !worker.speedupInProgress)
      game.showSpeedUp(worker);
    return true;
  }
  if (unit.takePrizes()) {
    unit.playZoomSound();
    return true;
  }
  // A locked unit has used the tap for its lock, and shows its panel all the same.
  const user = unit.components.find((component) => component.handleClick?.());
  return user !== undefined && user.kind !== 'LockedComponent';
}

/** Answers whether the unit used the touch, which then drags nothing. */
export function handleTouchBegin(unit: Unit): boolean {
  if (unit.points) unit.claimPoints();
  else if (!unit.components.some((component) => component.handleTouchBegin?.())) return false;
  unit.game.userStatus.reportUserAction();
  return true;
}

export function playZoomSound(unit: Unit, key = unit.getExtendedType()): void {
  if (unit.isBuilt()) playTapSound(key, ZOOM_SOUND_DELAY);
}

/** What lies on the board answers a tap, after so many milliseconds, if it has a sound of its own. */
export function playTapSound(key: string, wait: number): void {
  const canPlay = () => bundles[ZOOM_SOUNDS] !== undefined && mirvane.bundleLoader.isLoaded(ZOOM_SOUNDS);
  if (!canPlay() || !hasSound(ZOOM_SOUNDS, key)) return;
  host.setTimeout(() => {
    if (canPlay()) mirvane.audio.playSound(url(ZOOM_SOUNDS, key));
  }, wait);
}

/** What the info panel shows; nothing when it stays closed. */
export function getInfo(unit: Unit): UnitInfo | undefined {
  for (const kind of ['Buildable', 'Creatable'] as const) {
    const component = unit.findComponent(kind);
    if (component && !component.isCompleted()) return component.getInfo?.() || undefined;
  }
  let info: UnitInfo | undefined;
  for (const component of [...unit.components].reverse()) {
    const answer = component.getInfo?.();
    if (answer === false) return undefined;
    if (answer) {
      info = answer;
      break;
    }
  }
  return unit.isSellable() ? addSale(unit, info) : info;
}

function addSale(unit: Unit, info: UnitInfo = {}): UnitInfo {
  const title = info.title ?? mirvane.unitsLibrary.getUnitName(unit);
  if (mirvane.progress.gameLevel() < MINIMAL_SELL_LEVEL) return { ...info, title };
  return { ...info, title, buttons: { ...info.buttons, sell: { unit } } };
}
