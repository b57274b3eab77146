import { host } from '../../../engine/host.ts';
import { mirvane } from '../../../mirvane.ts';
import type { MissionType } from '../../core/missionTypes.ts';
import { Random } from '../../core/Random.ts';
import { DataLoader } from '../../core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../core/storage/RecordFields.ts';
import type { Mission } from '../Mission.ts';
import { type AlgorithmOptions, CompetitionAlgorithm } from './CompetitionAlgorithm.ts';
import type { PlayerProfile } from './CompetitionPlayers.ts';
import { type Competitor, type CompetitorId, compareCompetitors, readCompetitor } from './Competitor.ts';

/** Placeholders draw their ids from 0 to here. */
const LAST_FAKE_ID = 1_000_000;

export interface CompetitionOptions {
  type: MissionType;
  /** Rivals of a new field. */
  amount: number;
  /** The player's points. */
  playerResult: number;
  algo: AlgorithmOptions;
}

/** A rival's new amount, and when he had it. */
export interface Score {
  competitor: Competitor;
  amount: number;
  time: number;
}

const storageKey = (type: MissionType) => `${DataLoaderTypes.COMPETITION}_${type}`;

/** The player among simulated rivals. The field is stored, and goes on where it was after a restart. */
export class Competition {
  readonly type: MissionType;
  readonly player: Competitor;
  /** By names; each is told whose result has changed. */
  readonly onChangeResultsListeners = new Map<string, (id: CompetitorId) => void>();
  onChangePlaceListener: () => void = () => {};
  /** In the order of the last look at the places. */
  readonly results: Competitor[];
  running = true;
  private lastShownPlace: number;
  private readonly algorithm: CompetitionAlgorithm;

  /** A new mission begins with a new field. */
  static create(mission: Mission, isNew: boolean): Competition | undefined {
    const { type, result, started, record } = mission;
    if (!record.competition) return undefined;
    if (isNew) Competition.forget(type);
    const { amount } = record.competition;
    return new Competition({
      type,
      playerResult: result,
      amount: typeof amount === 'number' ? amount : Random.random(amount[0], amount[1], false),
      algo: { ...record.competition, start: started, finish: mission.finishTime() },
    });
  }

  static forget(type: MissionType): void {
    DataLoader.remove(storageKey(type));
  }

  constructor({ type, amount, playerResult, algo }: CompetitionOptions) {
    this.type = type;
    const stored = DataLoader.load(storageKey(type));
    const saved = isRecord(stored) ? stored : {};
    this.results = Array.isArray(saved.results)
      ? saved.results.flatMap((entry) => readCompetitor(entry) ?? [])
      : [];
    if (!this.results.some(({ player }) => !player)) this.addFakePlayers(amount);
    this.player = this.findPlayer();
    this.player.amount = playerResult;
    this.lastShownPlace = this.calcPlace();
    const lastProcessed = new RecordFields(saved).number('algorithm');
    this.algorithm = new CompetitionAlgorithm(this, algo, lastProcessed);
    this.onPlayersAvailable();
  }

  /** He may have another id by now. */
  private findPlayer(): Competitor {
    const { id } = mirvane.user;
    const stored = this.results.find(({ player }) => player);
    if (stored) return Object.assign(stored, { id });
    const player: Competitor = { id, player: true, amount: 0 };
    this.results.push(player);
    return player;
  }

  start(): void {
    this.algorithm.start();
  }

  stop(): void {
    this.running = false;
    mirvane.competitionPlayers.onAvailableListeners.delete(String(this.type));
    this.algorithm.stop();
  }

  save(): void {
    const { results, algorithm } = this;
    DataLoader.save(storageKey(this.type), { results, algorithm: algorithm.lastProcessed });
  }

  // ---- results

  /** The player's place, from 0. */
  calcPlace(): number {
    return this.results.sort(compareCompetitors).indexOf(this.player);
  }

  updatePlayerResult(id: CompetitorId, amount: number): void {
    const competitor = this.results.find((other) => other.id === id);
    const scores = competitor ? [{ competitor, amount, time: host.now() }] : [];
    this.applyScores(scores);
    this.announce(scores.map(() => id));
  }

  /** Changes the results without a word, and answers who has changed. */
  applyScores(scores: readonly Score[]): CompetitorId[] {
    return scores.flatMap(({ competitor, amount, time }) => {
      if (competitor.amount === amount) return [];
      competitor.amount = amount;
      competitor.event = time;
      return competitor.id;
    });
  }

  /** Listeners learn of changes, however many there were, once for each competitor. */
  announce(ids: Iterable<CompetitorId>): void {
    for (const id of ids) for (const listener of this.onChangeResultsListeners.values()) listener(id);
    if (this.hasPlaceChanged()) this.onChangePlaceListener();
  }

  /** Since the player last saw the table. */
  hasPlaceChanged(): boolean {
    return this.calcPlace() !== this.lastShownPlace;
  }

  updateShownPlace(): void {
    this.lastShownPlace = this.calcPlace();
  }

  // ---- placeholders

  /** Equal ids would share a row of the table. */
  private addFakePlayers(count: number): void {
    const ids = new Set<CompetitorId>(this.results.map(({ id }) => id));
    for (let index = 0; index < count; index++) {
      let id: number;
      do id = Random.random(0, LAST_FAKE_ID, false);
      while (ids.has(id));
      ids.add(id);
      this.results.push({ id, name: `player${index}`, fake: true, amount: 0 });
    }
  }

  private countFakePlayers(): number {
    return this.results.filter(({ fake }) => fake).length;
  }

  /** Real players take the places of placeholders, which keep their points. */
  private onPlayersAvailable(): void {
    const pool = mirvane.competitionPlayers;
    const key = String(this.type);
    pool.onAvailableListeners.delete(key);
    if (!this.running) return;
    for (
      let missing = this.countFakePlayers();
      missing && pool.getAmount();
      missing = this.countFakePlayers()
    )
      this.replaceFakePlayers(pool.listPlayers(missing));
    if (this.countFakePlayers()) pool.onAvailableListeners.set(key, () => this.onPlayersAvailable());
  }

  private replaceFakePlayers(profiles: readonly PlayerProfile[]): void {
    for (const profile of profiles) {
      // A pool that was filled again may bring somebody who takes part already.
      if (this.results.some(({ id }) => id === profile.id)) continue;
      const fake = this.results.find((competitor) => competitor.fake);
      if (fake) Object.assign(fake, profile, { fake: undefined });
    }
    this.save();
  }
}
