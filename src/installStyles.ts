import { installBaseStyles } from './boot/base/styles.ts';
import { installLoadingStyles } from './boot/start/LoaderScene.ts';
import { installTransitionStyles } from './framework/core/TransitionAnimation.ts';
import { installAnimationStyles } from './framework/ui/animations/styles.ts';
import { installWidgetStyles } from './framework/ui/installWidgetStyles.ts';
import { installScrollStyles } from './framework/ui/scroll/styles.ts';
import { installSpineStyles } from './framework/ui/views/Spine.ts';
import { installSceneStyles } from './framework/ui/windows/FixedWidthScene.ts';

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
}
