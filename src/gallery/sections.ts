import type { GallerySection } from './GallerySection.ts';
import { section as nodes } from './nodes.ts';

export const sections: GallerySection[] = [nodes];
