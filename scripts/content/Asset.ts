import type { RealBundle } from '../../content/bundles.ts';
import type { Drawing } from '../../content/drawings/Drawing.ts';
import type { Sound } from '../../content/sounds/Sound.ts';

/** One thing that a bundle holds, as its source describes it. */
export type Asset = {
  /** The bundle that declares it, real or virtual. */
  bundle: string;
  id: string;
  /** The file to look into when something is wrong with it. */
  from: string;
} & (
  | {
      kind: 'frame';
      drawing: Drawing /** Part of a skeleton: only the atlas text lists it. */;
      part?: boolean;
    }
  | { kind: 'image'; drawing: Drawing }
  | {
      kind: 'json';
      data: unknown;
      /** Known before any bundle is loaded. */
      inline?: boolean;
    }
  | { kind: 'sound'; sound: Sound }
  | { kind: 'font'; data: Uint8Array; family: string }
);

/** What a kind of source contributes. */
export interface Sources {
  assets: Asset[];
  /** Virtual bundles that the sources declare themselves, with the bundles that carry them. */
  carried?: Record<string, string[]>;
  /** Real bundles that they declare. */
  bundles?: Record<string, RealBundle>;
}
