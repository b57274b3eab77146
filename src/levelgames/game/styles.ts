/*
 * Adds the positions of the level number to the shared styles, by assignment at run time and by
 * interface merging in the types.
 */
import { styles } from '../../boot/base/styles.ts';
import { atTop } from '../../framework/ui/kit/places.ts';

const tables = () => ({
  /** By wide mode. */
  LevelScene: { levelNo: [atTop(0, -120), atTop(0, -15), atTop(0, -15)] },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

export function installLevelSceneStyles(): void {
  Object.assign(styles, tables());
}
