import { installStyles } from '../src/installStyles.ts';

/** Import this where views are made without the rest of start-up. */
installStyles('horizontal');
