import { late } from '../../../boot/resources/lateScripts.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { boardViews, type InfoPanel } from '../../../map2d/view/boardViews.ts';
import { mirvane } from '../../../mirvane.ts';

const scripts = late(() => import('./installInfoPanel.ts'));

/** The panel comes after the first board. Whoever taps a unit before that waits for it. */
export function awaitInfoPanel(): void {
  const { info } = boardViews;
  if (info.isThere) return;
  const ask = (name: 'squeezeAndDisplay' | 'display') => (unit: Unit) => {
    const show = ({ installInfoPanel }: typeof import('./installInfoPanel.ts')) => {
      installInfoPanel();
      info[name](unit);
    };
    scripts(show)?.then(
      (showNow) => showNow(),
      () => {
        unit.squeeze();
        // The other one shows what the player has made.
        if (name === 'squeezeAndDisplay') mirvane.notification.tellCutOff();
      },
    );
  };
  Object.assign(info, {
    squeezeAndDisplay: ask('squeezeAndDisplay'),
    display: ask('display'),
  } satisfies Partial<InfoPanel>);
}
