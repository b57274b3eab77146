import { generateNetworkLinks, type NetworkLinks } from '../../boot/config/networks.ts';
import type { Project } from '../../boot/config/projects.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { Availability } from '../../framework/core/Availables.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../mirvane.ts';

/** Another game, as the player gets to know it. */
export interface PromotedGame {
  id: string;
  /** Message keys. */
  title: string;
  description: string;
  /** Has its picture, as the address "image". */
  bundleName: string;
  /** Its pages by the sources of the platforms. */
  sources: NetworkLinks;
}

/** The other games of the family by their keys. None has a page yet. */
const FAMILY: Readonly<Record<string, Project>> = {};

/** Gets the player to know the other games of the family, one after another. */
export class Promotion {
  /** Gold for a look at another game. */
  static readonly BONUS = 10;
  /** From the start of the program. */
  static readonly SINCE_START = '10 seconds';

  /** Those that were shown in this round. */
  private processed: string[] = [];
  private readonly createdTime = host.now();
  /** Shows the player a game. */
  openWindow: (game: PromotedGame) => unknown = () => {};

  constructor(private readonly family: Readonly<Record<string, Project>> = FAMILY) {}

  static AVAILABLE(): Availability {
    return { level: mirvane.config.type === 'merge' ? 8.2 : 1.67 };
  }

  load(): this {
    this.processed = DataLoader.loadFields(DataLoaderTypes.PROMOTION)?.texts('processed') ?? [];
    return this;
  }

  private save(): void {
    DataLoader.save(DataLoaderTypes.PROMOTION, { processed: this.processed });
  }

  reset(): void {
    this.processed = [];
    this.save();
  }

  getPromotions(): PromotedGame[] {
    const { name } = mirvane.config;
    return Object.entries(this.family).flatMap(([id, project]) =>
      id === name ? [] : [describe(id, project)],
    );
  }

  /** When all have had their turn, the round begins again. */
  getFirstAvailable(): PromotedGame | undefined {
    const { source } = mirvane.platform;
    const reachable = this.getPromotions().filter(({ sources }) => sources[source as keyof NetworkLinks]);
    const next = reachable.find(({ id }) => !this.processed.includes(id));
    if (next || this.processed.length === 0) return next;
    this.reset();
    return reachable[0];
  }

  isReady(): boolean {
    return (
      mirvane.user.checkAvailable(Promotion.AVAILABLE()) &&
      host.now() - this.createdTime > parseInterval(Promotion.SINCE_START) &&
      this.getFirstAvailable() !== undefined
    );
  }

  setProcessed({ id }: PromotedGame): void {
    this.processed.push(id);
    this.save();
  }

  showFirstAvailable(): unknown {
    const game = this.getFirstAvailable();
    return game && this.openWindow(game);
  }
}

function describe(id: string, project: Project): PromotedGame {
  const { config, settings } = mirvane;
  const sources = generateNetworkLinks(project, Boolean(config.debugMode));
  if (sources.facebook) sources.facebook += `?channel=${config.name}`;
  if (sources.android) sources.android += `&utm_source=${config.name}`;
  const [own, english] = [settings.language, 'en'].map((language) => `promotion_${id}_${language}`);
  return {
    id,
    title: `${id}PromoTitle`,
    description: `${id}Promo`,
    bundleName: bundles[own!] ? own! : english!,
    sources,
  };
}
