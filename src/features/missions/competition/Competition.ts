import { host } from '../../../engine/host.ts';
import { type MissionType, missionTypes } from '../../../framework/core/missionTypes.ts';
import { Random } from '../../../framework/core/Random.ts';
import { DataLoader } from '../../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../../framework/core/storage/RecordFields.ts';
import { addressOfFace } from '../../../framework/ui/avatars.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Mission } from '../Mission.ts';
import { type AlgorithmOptions, CompetitionAlgorithm } from './CompetitionAlgorithm.ts';
import type { PlayerProfile } from './CompetitionPlayers.ts';
import { type Competitor, type CompetitorId, compareCompetitors, readCompetitor } from './Competitor.ts';
import { RIVAL_NAMES } from './rivalNames.ts';

/** Placeholders draw their ids from 0 to here. */
const LAST_FAKE_ID = 1_000_000;

export interface CompetitionOptions {
  type: MissionType;
  /** The field goes on where it was after a restart. */
  store?: boolean;
  /** Rivals of a new field. */
  amount: number;
  /** Those of a new field, where they are known. */
  players?: readonly Competitor[];
  /** The player's points; without them he goes on with those that are stored. */
  playerResult?: number;
  /** The number of the level that is played, as the player reads it. */
  level?: number;
  /** With false the player has not lost when all rivals have finished. */
  lose?: false;
  algo: AlgorithmOptions;
}

/** A rival's new amount, and when he had it. */
export interface Score {
  competitor: Competitor;
  amount: number;
  time: number;
}

const storageKey = (type: MissionType) => `${DataLoaderTypes.COMPETITION}_${type}`;

/** Tournaments of old versions have left a record without their type. */
const { TYPE_COMBO, TYPE_COLLECT_MARK, TYPE_BURN_NEARBY, TYPE_LETTER } = missionTypes;
const OLD_TYPES: readonly MissionType[] = [TYPE_COMBO, TYPE_COLLECT_MARK, TYPE_BURN_NEARBY, TYPE_LETTER];

/** The player among simulated rivals. */
export class Competition {
  readonly type: MissionType;
  readonly player: Competitor;
  /** By names; each is told whose result has changed. */
  readonly onChangeResultsListeners = new Map<string, (id: CompetitorId) => void>();
  onChangePlaceListener: () => void = () => {};
  /** All rivals have finished. */
  onLoseListener: () => void = () => {};
  /** In the order of the last look at the places. */
  readonly results: Competitor[];
  running = true;
  private lastShownPlace: number;
  private readonly algorithm: CompetitionAlgorithm;

  /** A new mission begins with a new field. */
  static create(mission: Mission, isNew: boolean): Competition | undefined {
    const { type, result, started, record } = mission;
    if (!record.competition) return undefined;
    if (isNew) Competition.CLEAN_SAVED(type);
    const { amount } = record.competition;
    return new Competition({
      type,
      store: true,
      playerResult: result,
      amount: typeof amount === 'number' ? amount : Random.random(amount[0], amount[1], false),
      algo: { ...record.competition, start: started, finish: mission.finishTime() },
    });
  }

  static CLEAN_SAVED(type: MissionType): void {
    DataLoader.remove(storageKey(type));
  }

  static readSaved(type: MissionType): { results: Competitor[]; algorithm?: number; level?: number } {
    const old = DataLoader.load(DataLoaderTypes.COMPETITION);
    if (old !== undefined) DataLoader.remove(DataLoaderTypes.COMPETITION);
    const stored = DataLoader.load(storageKey(type)) ?? (OLD_TYPES.includes(type) ? old : undefined);
    if (!isRecord(stored)) return { results: [] };
    const fields = new RecordFields(stored);
    const results = Array.isArray(stored.results) ? stored.results : [];
    return {
      results: results.flatMap((entry) => readCompetitor(entry) ?? []),
      algorithm: fields.number('algorithm'),
      level: fields.number('level'),
    };
  }

  constructor(private readonly options: CompetitionOptions) {
    const { type, store, amount, players = [], playerResult, algo } = options;
    this.type = type;
    const saved = store ? Competition.readSaved(type) : { results: [] };
    this.results = saved.results.some(({ player }) => !player)
      ? saved.results
      : [...saved.results, ...players.map((rival) => ({ ...rival }))];
    this.player = this.findPlayer();
    if (this.results.length === 1) this.addFakePlayers(amount);
    if (playerResult !== undefined) this.player.amount = playerResult;
    this.lastShownPlace = this.calcPlace();
    this.algorithm = new CompetitionAlgorithm(this, algo, saved.algorithm);
    this.onPlayersAvailable();
  }

  /** He may have another id by now: even one under which he was a rival of himself. */
  private findPlayer(): Competitor {
    const { id } = mirvane.user;
    const stored = this.results.find(({ player }) => player);
    const player: Competitor = stored ?? { id, player: true, amount: 0 };
    if (!stored) this.results.push(player);
    player.id = id;
    for (const rival of this.results)
      if (rival !== player && rival.id === id) Object.assign(rival, this.inventRival());
    return player;
  }

  start(): void {
    this.algorithm.start();
  }

  /** Its time is up. The rivals have played until then, and nobody's place changes any more. */
  finish(): void {
    this.algorithm.catchUp();
    this.stop();
  }

  stop(): void {
    this.running = false;
    mirvane.competitionPlayers.onAvailableListeners.delete(String(this.type));
    this.algorithm.stop();
  }

  /** The rivals stand still for so many milliseconds. */
  freeze(time: number): void {
    this.algorithm.freeze(time);
  }

  save(): void {
    const { results, algorithm, options } = this;
    const { type, store, level } = options;
    if (store) DataLoader.save(storageKey(type), { results, algorithm: algorithm.lastProcessed, level });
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
    const { maxResult = Number.POSITIVE_INFINITY } = this.options.algo;
    return scores.flatMap(({ competitor, amount: wanted, time }) => {
      const amount = Math.min(wanted, maxResult);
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
    const { lose, amount } = this.options;
    if (lose !== false && this.getFinishedOpponents().length === amount) this.onLoseListener();
  }

  getFinishedOpponents(): Competitor[] {
    const { maxResult } = this.options.algo;
    if (maxResult === undefined) return [];
    return this.results.filter(({ player, amount }) => !player && amount === maxResult);
  }

  /** Since the player last saw the table. */
  hasPlaceChanged(): boolean {
    return this.calcPlace() !== this.lastShownPlace;
  }

  updateShownPlace(): void {
    this.lastShownPlace = this.calcPlace();
  }

  // ---- placeholders

  private addFakePlayers(count: number): void {
    for (let index = 0; index < count; index++) this.results.push({ ...this.inventRival(), amount: 0 });
  }

  /** Nobody else here has his name, nor his face as long as there are others. */
  private inventRival(): Omit<Competitor, 'amount'> {
    const faceOf = (name: string) => addressOfFace(RIVAL_NAMES.indexOf(name));
    const names = new Set(this.results.map(({ name }) => name));
    const faces = new Set(this.results.map(({ avatar }) => avatar));
    const free = RIVAL_NAMES.filter((name) => !names.has(name));
    const strangers = free.filter((name) => !faces.has(faceOf(name)));
    const choice = [strangers, free, RIVAL_NAMES].find((list) => list.length > 0)!;
    const name = choice[Random.random(0, choice.length - 1, false)]!;
    return { id: this.drawFakeId(), name, avatar: faceOf(name), fake: true };
  }

  /** Equal ids would share a row of the table. */
  private drawFakeId(): number {
    for (;;) {
      const drawn = Random.random(0, LAST_FAKE_ID, false);
      if (!this.results.some(({ id }) => id === drawn)) return drawn;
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
    const isStranger = ({ id }: PlayerProfile) => !this.results.some((competitor) => competitor.id === id);
    const missing = this.countFakePlayers();
    // The server is asked for others whenever somebody was taken: not for those who take part already.
    if (missing && pool.getAmount(isStranger)) this.replaceFakePlayers(pool.listPlayers(missing, isStranger));
    if (this.countFakePlayers()) pool.onAvailableListeners.set(key, () => this.onPlayersAvailable());
  }

  private replaceFakePlayers(profiles: readonly PlayerProfile[]): void {
    for (const profile of profiles) {
      // The server may have named somebody twice.
      if (this.results.some(({ id }) => id === profile.id)) continue;
      const fake = this.results.find((competitor) => competitor.fake);
      if (fake) Object.assign(fake, { avatar: undefined }, profile, { fake: undefined });
    }
    this.save();
  }
}
