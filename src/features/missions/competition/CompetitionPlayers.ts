import { parseInterval } from '../../../engine/util/intervals.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { readAvatar } from '../../../framework/ui/avatars.ts';
import { mirvane } from '../../../mirvane.ts';
import { type CompetitorId, readId } from './Competitor.ts';

const RELOAD_INTERVAL = parseInterval('30 minutes');

/** A real player, as rivals bear his name and picture. */
export interface PlayerProfile {
  id: CompetitorId;
  name: string;
  avatar?: string;
}

type Choice = (profile: PlayerProfile) => boolean;
const everybody: Choice = () => true;

function readProfile(entry: unknown): PlayerProfile | undefined {
  if (!isRecord(entry)) return undefined;
  const fields = new RecordFields(entry);
  const id = readId(entry.id);
  const name = fields.text('name');
  return id === undefined || !name ? undefined : { id, name, avatar: readAvatar(entry.avatar) };
}

/** Profiles of real players. Whoever takes some has them for himself. */
export class CompetitionPlayers {
  /** By the competitions that still have placeholders; called when there are new profiles. */
  readonly onAvailableListeners = new Map<string, () => void>();
  private players: readonly PlayerProfile[] = [];
  private isReloading = false;

  load(): this {
    this.players = this.read(DataLoader.load(DataLoaderTypes.COMPETITION_PLAYERS));
    return this;
  }

  private read(list: unknown): PlayerProfile[] {
    return (Array.isArray(list) ? list : []).flatMap((entry) => readProfile(entry) ?? []);
  }

  private save(): void {
    DataLoader.save(DataLoaderTypes.COMPETITION_PLAYERS, this.players);
  }

  getAmount(isWanted: Choice = everybody): number {
    return this.players.filter(isWanted).length;
  }

  /** Those who are not wanted are left to others. */
  listPlayers(count: number, isWanted: Choice = everybody): readonly PlayerProfile[] {
    const taken = this.players.filter(isWanted).slice(0, count);
    this.players = this.players.filter((profile) => !taken.includes(profile));
    this.save();
    this.reload();
    return taken;
  }

  /** Asks the server for others, now and then. */
  start(): this {
    this.reload();
    mirvane.timeouts.setInterval(() => this.reload(), RELOAD_INTERVAL);
    return this;
  }

  private reload(): void {
    if (this.isReloading) return;
    this.isReloading = true;
    const { platform, restClient, settings } = mirvane;
    const { rivalsAmount } = platform;
    const amount = rivalsAmount ? `&amountPlayers=${rivalsAmount}` : '';
    const end = (profiles?: unknown) => {
      this.isReloading = false;
      if (Array.isArray(profiles)) this.replacePlayers(profiles);
    };
    restClient.get(`/competitionplayers/?locale=${settings.language}${amount}`, undefined, end, () => end());
  }

  /** Other profiles take the place of those that are left. */
  replacePlayers(profiles: unknown): void {
    this.players = this.read(profiles).filter(({ id }) => id !== mirvane.user.id);
    this.save();
    if (this.players.length) for (const listener of [...this.onAvailableListeners.values()]) listener();
  }
}
