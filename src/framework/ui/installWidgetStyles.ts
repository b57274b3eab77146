/*
 * Runs the installers in turn, so that code such as `Person.setActive`, which reads
 * `styles.Person` without a check, finds its table there.
 */
import { installDialogueStyles } from './dialogues/styles.ts';
import { installPersonStyles } from './persons/styles.ts';
import { installKitStyles } from './styles.ts';
import { installTextStyles } from './text/styles.ts';
import { installViewStyles } from './views/styles.ts';

/** The tables of the interface kit's widgets. */
export function installWidgetStyles(): void {
  installKitStyles();
  installTextStyles();
  installViewStyles();
  installDialogueStyles();
  installPersonStyles();
}
