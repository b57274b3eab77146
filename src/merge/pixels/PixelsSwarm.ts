/*
 * Creates the creatures of one swarm from the rows of the config and counts them down as they die.
 * Each Pixel reports back here, and the swarm passes on to the planner the first catch and the
 * death of the last creature. A catch is reported before the death, so the level has already risen
 * when the next pause is chosen.
 */
import { url } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { mirvane } from '../../mirvane.ts';
import { Pixel } from './Pixel.ts';
import type { PixelsPlanner } from './PixelsPlanner.ts';
import { type PixelsRow, PixelsSwarmConfig, type PixelType } from './PixelsSwarmConfig.ts';

/** Creatures that fly together. The next swarm is planned when the last of them has gone. */
export class PixelsSwarm {
  leftPixels = 0;
  private pixelCollected = false;

  constructor(
    private readonly pixelsPlanner: PixelsPlanner,
    readonly amountPixels: number,
  ) {}

  createPixels(): this {
    const { game, onCreatePixel } = this.pixelsPlanner;
    const pixels = (Object.entries(PixelsSwarmConfig) as [PixelType, PixelsRow][]).flatMap(([type, row]) => {
      const { applies, amount, amountCoef = 1, onCreated } = row;
      // Only an explicit false leaves a row out; one without applies takes part in every swarm.
      if (applies?.(game) === false) return [];
      onCreated?.();
      // A fixed amount wins over the coefficient. In a swarm of 5 a coefficient of 0.5 gives 3
      // creatures, as 2.5 is rounded up.
      const count = amount ?? Math.ceil(this.amountPixels * amountCoef);
      return Array.from({ length: count }, (_, order) => new Pixel(this, game, { type, order }));
    });
    // Must be set before the creatures are announced, because onCreatePixel may let them die at
    // once, and each death counts down from here.
    this.leftPixels = pixels.length;
    mirvane.audio.playSound(url('pixels', 'pixel_spawn_effect'));
    // Whoever comes later flies above the others.
    while (pixels.length > 0) onCreatePixel(pixels.splice(Math.floor(host.random() * pixels.length), 1)[0]!);
    return this;
  }

  onDiePixel(): void {
    this.leftPixels--;
    if (this.leftPixels === 0) this.pixelsPlanner.startCurrentLevel();
  }

  pixelCollectPrize(): void {
    // Only the first catch raises the level, however many follow, while the daily task counts each
    // of them.
    if (!this.pixelCollected) this.pixelsPlanner.nextLevel();
    this.pixelCollected = true;
    mirvane.dailyTasks.addProgress('COLLECT_PIXEL');
  }
}
