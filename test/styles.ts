import { updateSizes } from '../src/boot/base/scaling.ts';
import { styles } from '../src/boot/base/styles.ts';
import { installLateStyles } from '../src/installLateStyles.ts';
import { installLateWidgets } from '../src/installLateWidgets.ts';
import { installStyles } from '../src/installStyles.ts';

/** Import this where views are made without the rest of start-up: the numbers are those of the running game. */
installStyles('horizontal');
installLateStyles();
installLateWidgets();
updateSizes(1, styles, []);
