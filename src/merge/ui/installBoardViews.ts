import { boardViews, type InfoPanel } from '../../map2d/view/boardViews.ts';
import { FogTileView } from '../fogs/FogTileView.ts';
import { UnitHighlighter } from '../stories/UnitHighlighter.ts';
import { HighlightView } from './HighlightView.ts';
import { InfoView } from './info/InfoView.ts';
import { PrizeView } from './PrizeView.ts';
import { UnitAdditionalView } from './UnitAdditionalView.ts';
import { ViewFactory } from './ViewFactory.ts';

/** Gives the board the views of the merge game. */
export function installBoardViews(): void {
  boardViews.fog = (tile) => FogTileView.create(tile);
  boardViews.highlighter = (unit, options) => UnitHighlighter.create(unit, options);
  boardViews.highlight = (light) => HighlightView.create(light);
  boardViews.additional = (unitView, view, type) => UnitAdditionalView.create(unitView, view, type);
  Object.assign(boardViews.info, {
    squeezeAndDisplay: InfoView.SqueezeAndDisplay,
    display: InfoView.DisplayInfo,
    close: () => InfoView.CloseInfo(),
    clear: InfoView.Clear,
  } satisfies Partial<InfoPanel>);
  boardViews.addComponentViews = ViewFactory;
  boardViews.prize = (prizes, options) => PrizeView.create(prizes, options);
}
