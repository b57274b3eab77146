/*
 * Fills the existing boardViews.info object with InfoView's functions, in place, so code that
 * already holds the object sees them too.
 */
import { boardViews, type InfoPanel } from '../../../map2d/view/boardViews.ts';
import { InfoView } from './InfoView.ts';

export function installInfoPanel(): void {
  Object.assign(boardViews.info, {
    isThere: true,
    squeezeAndDisplay: InfoView.SqueezeAndDisplay,
    display: InfoView.DisplayInfo,
    isDisplayedFor: InfoView.IsDisplayedFor,
    close: () => InfoView.CloseInfo(),
    clear: InfoView.Clear,
  } satisfies Partial<InfoPanel>);
}
