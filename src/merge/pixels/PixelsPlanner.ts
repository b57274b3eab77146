import { late } from '../../boot/resources/lateScripts.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Availables } from '../../framework/core/Availables.ts';
import { Random } from '../../framework/core/Random.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { LongTimeout } from '../../framework/ui/time/LongTimeout.ts';
import { PastMoment } from '../../framework/ui/time/PastMoment.ts';
import { GameBase } from '../../levels/game/GameBase.ts';
import { GameSaver } from '../../levels/game/GameSaver.ts';
import { mirvane } from '../../mirvane.ts';
import { isBoardEdited } from '../game/isBoardEdited.ts';
import type { Merge } from '../game/Merge.ts';
import type { Pixel } from './Pixel.ts';

const swarms = late(() => import('./PixelsSwarm.ts'));

/** The sizes from which a swarm takes one, and the pause before it. */
const LEVELS = [
  { amount: [4, 5, 5, 6], timeout: '30 seconds' },
  { amount: [3, 4], timeout: '3 minutes' },
  { amount: [2, 3, 3, 4], timeout: '4 minutes' },
  { amount: [2, 3], timeout: '5 minutes' },
  { amount: [2], timeout: '10 minutes' },
];
const BETWEEN_INIT_TIMEOUT = parseInterval('30 seconds');
/** The pause before the first swarm that a player of old sees, shorter when he knows few crops. */
const FIRST_TIMEOUT = '2 minutes';
const FIRST_LONG_TIMEOUT = '10 minutes';
const FEW_FRUITS = 2;
/** Whoever was away for longer begins at the first level again. */
const CLEAR_TIMEOUT = parseInterval('1 hour');
/** The level of players from before there were swarms. */
const FIRST_LEVEL = 2;

/** Sends swarms of small creatures over the board. Whoever catches some waits longer for the next ones. */
export class PixelsPlanner {
  level = 0;
  /** From when the pause counts. */
  private readonly began = new PastMoment();
  private inited = false;
  private firstTime = false;
  /** None while a swarm flies. */
  private timeout: LongTimeout | undefined;

  /** Where nobody sees them they are gone at once. */
  onCreatePixel: (pixel: Pixel) => void = (pixel) => pixel.die(true);

  constructor(readonly game: Merge) {}

  start(isNewGame: boolean): void {
    if (isNewGame) {
      this.began.time = host.now();
      this.save(true);
    }
    this.init();
  }

  destructor(): void {
    this.clearTimeout();
    this.inited = false;
  }

  private clearTimeout(): void {
    this.timeout?.remove();
    this.timeout = undefined;
  }

  private isAvailable(): boolean {
    const { page, fogs } = this.game;
    if (page.isMain()) return mirvane.user.checkAvailable(Availables.PIXELS);
    const { fog } = page.board.creatures;
    return fog !== undefined && fogs.isOpened(fog);
  }

  private init(): void {
    if (this.inited || isBoardEdited()) return;
    if (!this.isAvailable()) {
      this.timeout = new LongTimeout(() => this.init(), BETWEEN_INIT_TIMEOUT);
      return;
    }
    this.inited = true;
    const now = host.now();
    const stored = this.load();
    if (stored) {
      this.level = stored.level;
      this.began.time = stored.time;
      if (now > this.began.time + CLEAR_TIMEOUT) {
        this.level = 0;
        this.began.time = now;
      }
    } else {
      this.level = FIRST_LEVEL;
      this.began.time = now;
      this.firstTime = true;
    }
    this.save();
    this.planNextSwarm();
  }

  // ---- the record

  private get saveId(): string {
    return DataLoaderTypes.PIXELS_PLANNER + this.game.level.episode.slot;
  }

  private load(): { level: number; time: number } | undefined {
    // On the main board it was once kept with the game.
    const stored =
      DataLoader.load(this.saveId) ??
      (this.game.page.isMain() ? GameSaver.loadProperty(GameBase.storeKeyOf(0, 0), 'pixels') : undefined);
    if (typeof stored !== 'object' || stored === null) return undefined;
    const { level, time } = stored as Record<string, unknown>;
    const known = Math.floor(Number(level)) || 0;
    return { level: Math.min(Math.max(known, 0), LEVELS.length - 1), time: Number(time) || 0 };
  }

  private save(isForced = false): void {
    const { level, began } = this;
    if (this.inited || isForced) DataLoader.save(this.saveId, { level, time: began.time });
  }

  // ---- swarms

  private planNextSwarm(): void {
    let pause = LEVELS[this.level]!.timeout;
    if (this.firstTime) {
      const knowsMany = mirvane.unitsLibrary.listAvailableByType('fruit').length > FEW_FRUITS;
      pause = this.game.page.isMain() && knowsMany ? FIRST_LONG_TIMEOUT : FIRST_TIMEOUT;
      this.firstTime = false;
    }
    this.clearTimeout();
    this.timeout = this.began.wait(parseInterval(pause), () => {
      this.timeout = undefined;
      this.createSwarm();
    });
  }

  createSwarm(): void {
    swarms.whenThere(({ PixelsSwarm }) => {
      if (this.inited) new PixelsSwarm(this, Random.mathChoose(LEVELS[this.level]!.amount)!).createPixels();
    });
  }

  nextLevel(): void {
    this.level = Math.min(this.level + 1, LEVELS.length - 1);
    this.began.time = host.now();
    this.save();
  }

  /** The swarm has gone. */
  startCurrentLevel(): void {
    if (!this.inited || this.timeout) return;
    this.began.time = host.now();
    this.save();
    this.planNextSwarm();
  }

  /** Something has begun for which swarms come often. */
  restart(): void {
    if (!this.inited) return;
    this.level = 0;
    this.save();
    if (this.timeout) this.planNextSwarm();
  }
}
