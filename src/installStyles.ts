/*
 * Fills the shared `styles` with the tables needed from the start, by calling the installers of
 * each feature in a fixed order. Later calls may change what earlier ones wrote, so moving a line
 * can change the look without any error. Tables needed only by late windows are left to
 * `installLateStyles`, which is to run after this.
 */
import { keepPlainFonts } from './boot/base/plainFonts.ts';
import { installBaseStyles } from './boot/base/styles.ts';
import { installProductStyles } from './expeditions/product/styles.ts';
import { installTheme } from './expeditions/theme/installTheme.ts';
import { installControlButtonStyles } from './features/hud/controlButtons/styles.ts';
import { installMenuBarStyles } from './features/hud/menuBar/styles.ts';
import { installSideBarStyles } from './features/hud/sideBar/styles.ts';
import { installToolbarStyles } from './features/hud/toolbar/styles.ts';
import { installTreasureBagStyles } from './features/hud/treasureBag/styles.ts';
import { installSessionWindowStyles } from './features/hud/windows/styles.ts';
import { installMonetisationStyles } from './features/monetisation/styles.ts';
import { installTransitionStyles } from './framework/core/styles.ts';
import { installRewardStyles } from './framework/rewards/styles.ts';
import { installAnimationStyles } from './framework/ui/animations/styles.ts';
import { installWidgetStyles } from './framework/ui/installWidgetStyles.ts';
import { installScrollStyles } from './framework/ui/scroll/styles.ts';
import { installSceneStyles } from './framework/ui/windows/sceneStyles.ts';
import { installGameSceneStyles } from './levels/game/styles.ts';
import { installLevelViewStyles } from './levels/views/styles.ts';
import { installBoardStyles } from './map2d/view/styles.ts';
import { installFogStyles } from './merge/fogs/styles.ts';
import { installCenterHintStyles } from './merge/hints/styles.ts';
import { installLessonStyles } from './merge/lessons/styles.ts';
import { installPixelStyles } from './merge/pixels/styles.ts';
import { installQuestStyles } from './merge/quests/styles.ts';
import { installComponentViewStyles } from './merge/ui/componentViews/styles.ts';
import { installInfoStyles } from './merge/ui/info/styles.ts';
import { installMergeUiStyles } from './merge/ui/styles.ts';
import { installTimerStyles } from './merge/ui/timers/styles.ts';
import { installLoadingStyles } from './start/styles.ts';

/** Tables that override one another, in their order: the framework's, the theme's, the product's. */
export function installStyles(orientation?: string): void {
  // Comes first, as the tables below build on the base. The orientation goes only to this call and
  // to the session windows. Lengths are entered here at their plain size; `updateSizes` scales
  // them afterwards.
  installBaseStyles(orientation);
  installWidgetStyles();
  installTransitionStyles();
  installLoadingStyles();
  installScrollStyles();
  installAnimationStyles();
  installSceneStyles();
  installRewardStyles();
  installMonetisationStyles();
  installSessionWindowStyles(orientation);
  installMenuBarStyles();
  installControlButtonStyles();
  installToolbarStyles();
  installSideBarStyles();
  installTreasureBagStyles();
  installGameSceneStyles();
  installLevelViewStyles();
  installBoardStyles();
  installMergeUiStyles();
  installPixelStyles();
  installInfoStyles();
  installTimerStyles();
  installComponentViewStyles();
  installQuestStyles();
  installLessonStyles();
  installFogStyles();
  // A new table goes above this point if a start file reads it by name: a test fails when such a
  // name appears only with the late styles.
  installCenterHintStyles();
  // Tables of features come before this line, so that the theme can change them. Those of late windows are in
  // `installLateStyles.ts`.
  keepPlainFonts();
  // Must follow the copy of the plain fonts, which late tables need as they were before the theme.
  installTheme();
  // Stays last, so where theme and product set the same value, the product's remains.
  installProductStyles();
}
