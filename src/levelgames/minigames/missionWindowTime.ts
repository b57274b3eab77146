/*
 * Closes a window when its mission's time runs out. A mission that is stopped or has no time left
 * gets no countdown, and the window's cleaner removes a running one.
 */
import type { Mission } from '../../features/missions/Mission.ts';
import { CountDown } from '../../framework/ui/time/CountDown.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';

/** The window of a small game closes with its mission. */
export function closeWithMission(window: Window, mission: Mission): void {
  mission.needShowStartWindow = false;
  const left = mission.getTimeLeft();
  if (!mission.isRunning() || left <= 0) return;
  const countdown = new CountDown(left, { onFinish: () => window.close() });
  window.addCleaner(() => countdown.remove());
}
