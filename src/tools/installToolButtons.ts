/*
 * Registers three button looks for the editors under the shared button images, each with a picture
 * for its plain, on and off states.
 */
import { overrideTemplates } from '../boot/base/overriding.ts';
import { styles } from '../boot/base/styles.ts';
import { frame } from '../boot/resources/links.ts';

/**
 * The same padding on all four sides, 0.1 for editor and 0.05 for wysiwyg.
 */
const padding = (part: number) => ({
  SKIP_RESOLUTION: { padding: { left: part, right: part, top: part, bottom: part } },
});

/** Plain buttons, in which the editors' scenes write without any decoration. */
export function installToolButtons(): void {
  // One picture serves all three states, so this button does not change its look.
  const plus = frame('admin', 'plus_button');
  overrideTemplates(styles.UI.Button.Images, {
    editor: {
      button_png: frame('editor_buttons', 'button'),
      button_on_png: frame('editor_buttons', 'button_on'),
      button_off_png: frame('editor_buttons', 'button_off'),
      ...padding(0.1),
    },
    editor_plus: { button_png: plus, button_on_png: plus, button_off_png: plus },
    wysiwyg: {
      button_png: frame('wysiwyg', 'button_on'),
      button_on_png: frame('wysiwyg', 'button_on'),
      button_off_png: frame('wysiwyg', 'button_off'),
      ...padding(0.05),
    },
  });
}
