import { installBaseStyles } from './boot/base/styles.ts';
import { installLoadingStyles } from './boot/start/LoaderScene.ts';
import { installProductStyles } from './expeditions/product/styles.ts';
import { installTheme } from './expeditions/theme/installTheme.ts';
import { installTransitionStyles } from './framework/core/TransitionAnimation.ts';
import { installControlButtonStyles } from './framework/hud/controlButtons/SceneControlButtonsView.ts';
import { installMenuBarStyles } from './framework/hud/menuBar/styles.ts';
import { installSideBarStyles } from './framework/hud/sideBar/styles.ts';
import { installToolbarStyles } from './framework/hud/toolbar/styles.ts';
import { installTreasureBagStyles } from './framework/hud/treasureBag/TreasureBagIcon.ts';
import { installCommonWindowStyles } from './framework/hud/windows/commonStyles.ts';
import { installSessionWindowStyles } from './framework/hud/windows/styles.ts';
import { installMissionStyles } from './framework/missions/styles.ts';
import { installRewardStyles } from './framework/rewards/styles.ts';
import { installFbButtonStyles } from './framework/social/FbButton.ts';
import { installAnimationStyles } from './framework/ui/animations/styles.ts';
import { installWidgetStyles } from './framework/ui/installWidgetStyles.ts';
import { installScrollStyles } from './framework/ui/scroll/styles.ts';
import { installSpineStyles } from './framework/ui/views/Spine.ts';
import { installSceneStyles } from './framework/ui/windows/FixedWidthScene.ts';
import { installWindowsStyles } from './framework/ui/windows/installWindowsStyles.ts';
import { installGameSceneStyles } from './levels/game/GameSceneBase.ts';
import { installBoardStyles } from './map2d/view/styles.ts';
import { installFogStyles } from './merge/fogs/styles.ts';
import { installCenterHintStyles } from './merge/hints/CenterHintView.ts';
import { installLessonStyles } from './merge/lessons/styles.ts';
import { installMergeUiStyles } from './merge/ui/styles.ts';

/** Tables that override one another, in their order: the framework's, the theme's, the product's. */
export function installStyles(orientation?: string): void {
  installBaseStyles(orientation);
  installWidgetStyles();
  installSceneStyles();
  installTransitionStyles();
  installLoadingStyles();
  installScrollStyles();
  installSpineStyles();
  installAnimationStyles();
  installWindowsStyles();
  installRewardStyles();
  installMissionStyles();
  installSessionWindowStyles(orientation);
  installCommonWindowStyles();
  installMenuBarStyles();
  installControlButtonStyles();
  installToolbarStyles();
  installSideBarStyles();
  installTreasureBagStyles();
  installFbButtonStyles();
  installGameSceneStyles();
  installBoardStyles();
  installMergeUiStyles();
  installLessonStyles();
  installFogStyles();
  installCenterHintStyles();
  // Tables of features come before this line, so that the theme can change them.
  installTheme();
  installProductStyles();
}
