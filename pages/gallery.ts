// By itself, so that what the game fetches late stays out of its start.
import('../src/gallery/gallery.ts').then(({ startGallery }) => startGallery());
