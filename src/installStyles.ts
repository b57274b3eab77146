import { installBaseStyles } from './boot/base/styles.ts';
import { installAnimationStyles } from './framework/ui/animations/styles.ts';
import { installWidgetStyles } from './framework/ui/installWidgetStyles.ts';
import { installScrollStyles } from './framework/ui/scroll/styles.ts';
import { installSpineStyles } from './framework/ui/views/Spine.ts';

/** Tables that override one another, in their order: the framework's, the theme's, the product's. */
export function installStyles(orientation?: string): void {
  installBaseStyles(orientation);
  installWidgetStyles();
  installScrollStyles();
  installSpineStyles();
  installAnimationStyles();
}
