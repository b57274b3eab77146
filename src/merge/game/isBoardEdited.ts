import { mirvane } from '../../mirvane.ts';

/** Nobody plays: the board stands in an editor, or is looked into. */
export function isBoardEdited(): boolean {
  const { editorMode, adminMode, wysiwygMode } = mirvane.config;
  return !!(editorMode || adminMode || wysiwygMode);
}
