import { mirvane } from '../../mirvane.ts';

/** Below it nobody wants to be asked. */
const TRIGGER_PRICE = 10;

/** Whether the player confirms this price for saved time. While coins will do, he is not asked. */
export function isAskedBeforeSpeedUp(price: number): boolean {
  const { missionManager, openConfirmSpeedUpWindow } = mirvane;
  return price > TRIGGER_PRICE && !missionManager.hasBoostTime() && openConfirmSpeedUpWindow !== undefined;
}
