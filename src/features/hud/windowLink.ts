import type { Opener } from '../../framework/core/Metha.ts';
import { display } from '../../levels/placements/Placement.ts';
import { type PlacementWindow, placementWindows } from '../../levels/placements/placementWindows.ts';

/** The window behind a button, and the flow that it opens in. */
export interface WindowLink {
  window: PlacementWindow;
  focus: string;
  /** What stays visible with it. */
  controls?: string | readonly string[];
}

/** Whether somebody has built the window, and it has something to show. */
export function canOpen({ window }: WindowLink): boolean {
  const opener = placementWindows[window];
  return opener !== undefined && (opener.isWanted?.() ?? true);
}

/** For whoever wants to know what lies behind a button: nothing where only a server can tell. */
export function findOpener(window: PlacementWindow | undefined): Opener | undefined {
  const opener = window && placementWindows[window];
  return opener && !opener.needsServer ? () => opener.open() : undefined;
}

export function hasNews({ window }: WindowLink): boolean {
  return placementWindows[window]?.hasNews?.() ?? false;
}

export function openLinked({ window, focus, controls }: WindowLink): void {
  const opener = placementWindows[window];
  if (opener) display(focus, [() => opener.open()], controls);
}
