/*
 * Plugs the merge game's views into the boardViews registry, through which the map code can create
 * them without importing them. Most are set at once, but the highlighter and the info panel wait
 * for something first.
 */
import { late } from '../../boot/resources/lateScripts.ts';
import { boardViews } from '../../map2d/view/boardViews.ts';
import { FogTileView } from '../fogs/FogTileView.ts';
import { HighlightView } from './HighlightView.ts';
import { awaitInfoPanel } from './info/awaitInfoPanel.ts';
import { PrizeView } from './PrizeView.ts';
import { UnitAdditionalView } from './UnitAdditionalView.ts';
import { ViewFactory } from './ViewFactory.ts';

/** Windows put units into the light, and they come late as well. */
const spotlights = late(() => import('../stories/UnitHighlighter.ts'));

/** Gives the board the views of the merge game. */
export function installBoardViews(): void {
  boardViews.fog = (tile) => FogTileView.create(tile);
  // Until the late script is there, boardViews.highlighter stays as it was, so its users must
  // reckon with that.
  spotlights.whenThere(({ UnitHighlighter }) => {
    boardViews.highlighter = (unit, options) => UnitHighlighter.create(unit, options);
  });
  boardViews.highlight = (light) => HighlightView.create(light);
  boardViews.additional = (unitView, view, type) => UnitAdditionalView.create(unitView, view, type);
  awaitInfoPanel();
  boardViews.addComponentViews = ViewFactory;
  boardViews.prize = (prizes, options) => PrizeView.create(prizes, options);
}
