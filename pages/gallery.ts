import { startGallery } from '../src/gallery/gallery.ts';

await startGallery();
