import { section as atlas } from './atlas.ts';
import type { GallerySection } from './GallerySection.ts';
import { section as nodes } from './nodes.ts';
import { section as units, newPlayerSection as unitsOfNewPlayer } from './units.ts';

export const sections: GallerySection[] = [atlas, nodes, units, unitsOfNewPlayer];
