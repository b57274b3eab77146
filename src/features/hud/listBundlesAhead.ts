import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { Opener } from '../../framework/core/Metha.ts';
import { findMissingBundle } from '../../map2d/view/unitPictures.ts';
import { currentMerge } from '../../merge/game/Merge.ts';
import { listUnitWindows } from '../../merge/ui/listUnitWindows.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { openSettings } from './controlButtons/controlButtons.ts';
import { findOpener } from './windowLink.ts';

/** Open what the player could open now: behind each button around the board, and at the units on it. */
function* listOpeners(): Iterable<Opener | undefined> {
  const { menuBar, sideBar, toolbar } = mirvane;
  for (const item of menuBar.items)
    if (!item.stopped && item.canOpen()) yield findOpener(item.config.onClickWindow);
  for (const { config } of toolbar.visible) yield findOpener(config.link?.window);
  yield openSettings;
  for (const icon of sideBar.icons) yield* icon.listOpeners();
  yield* listUnitWindows(currentMerge()!);
}

const findBundle = (picture: UnitReference | string): string | undefined =>
  typeof picture === 'string' ? picture : findMissingBundle(picture);

function listBundles(open: Opener): readonly string[] {
  return mirvane.windows
    .foresee(open)
    .flatMap((window) => [
      ...window.calcBundles(),
      ...window.listLatePictures().flatMap((picture) => findBundle(picture) ?? []),
      ...window.listNext().flatMap(listBundles),
    ]);
}

/** What the windows need that the player could open now, one after another. It ends when he leaves the board. */
export function* listBundlesAhead(): Iterable<readonly string[]> {
  const openers = listOpeners()[Symbol.iterator]();
  while (currentMerge()) {
    const { value: open, done } = openers.next();
    if (done) return;
    try {
      if (open) yield listBundles(open);
    } catch (error) {
      throwAsync(error);
    }
  }
}
