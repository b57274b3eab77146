import { mirvane } from '../../mirvane.ts';
import type { LevelFeature } from '../bars/levelIcons.ts';
import type { Cup } from './Cup.ts';
import { CupsConfig } from './CupsConfig.ts';

/** The way to the cup of the day, at the side of the main scene. Only some projects have it. */
export function createDailyCupFeature(cup: Cup): LevelFeature | undefined {
  if (!CupsConfig.IsEnabled(cup.type)) return undefined;
  cup.onChangedIcon = () => mirvane.sideBar.resetByClassName('DailyCupIcon');
  return {
    available: cup.config.available,
    isActive: () => cup.isAvailable() && cup.isActive(),
    hasNews: () => cup.needsAttention(),
    getForce: () => cup.getForce(),
    getTimeLeft: () => cup.getTimeLeft(),
    open() {
      const { mainScenes, meta, scenes } = mirvane;
      const { DailyCupScene } = mainScenes;
      const action = (done: () => void) => scenes.replaceScene(new DailyCupScene!(), done);
      meta.displayIfFree({ focus: 'DailyCupIconClicked', action });
    },
  };
}
