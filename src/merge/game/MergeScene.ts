import { url } from '../../boot/resources/links.ts';
import { type BackgroundStyles, FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';

/** The home island, seen from above. */
export class MergeScene extends FixedWidthScene {
  override listBundles(): readonly string[] {
    return ['island_view'];
  }

  override getBackgroundStyles(): BackgroundStyles {
    return { background: url('island_view', 'island_view') };
  }
}
