/*
 * Runs the style installers for windows, persons, buttons, tabs and the other parts one after
 * another, synchronously and in a fixed order. It passes them no arguments and returns nothing; if
 * one throws, those after it do not run.
 */
import { installButtonKindStyles } from '../buttons/styles.ts';
import { installPersonStyles } from '../persons/Person.ts';
import { installRoundTabsStyles } from '../RoundTabs.ts';
import { installTabsStyles } from '../Tabs.ts';
import { installDecorsStyles } from './Decors.ts';
import { installWaitStyles } from './loadingIndicator.ts';
import { installNoConnectionStyles } from './NoConnectionWindow.ts';
import { installShadowStyles } from './ShadowView.ts';
import { installWindowStyles } from './styles.ts';

/** The tables of the windows and of the parts that they are made of. */
export function installWindowsStyles(): void {
  installWindowStyles();
  installShadowStyles();
  installWaitStyles();
  installDecorsStyles();
  installPersonStyles();
  installButtonKindStyles();
  installTabsStyles();
  installRoundTabsStyles();
  installNoConnectionStyles();
}
