/*
 * Keeps one clan's data, fetches it from the server and answers questions about it. An answer goes
 * through `update`, which overwrites the fields in place, so holders of the object see the new
 * values; `onLoaded` then tells them of it.
 */
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { ClanPlayer } from './ClanPlayer.ts';
import { ClansConfig } from './ClansConfig.ts';
import { getShownLevel } from './getShownLevel.ts';

type Callback = () => void;

/** A clan as the server describes it. */
export class Clan {
  /** Without it there is no clan. */
  id: string | undefined;
  name = '';
  /** From 1. */
  emblem = 1;
  membersCount = 0;
  rating = 0;
  /** As the player reads it. */
  requiredLevel = 0;
  players: readonly ClanPlayer[] = [];
  /** It has been loaded anew. */
  onLoaded: () => void = () => {};

  /**
   * Nothing old survives: a field that is missing falls back to its default, and input that is no
   * record leaves an empty clan without an id. `clanId` wins over `id` when both are there.
   */
  update(record: unknown): this {
    const fields = new RecordFields(isRecord(record) ? record : {});
    this.id = fields.text('clanId') ?? fields.text('id');
    this.name = fields.text('name') ?? '';
    this.emblem = fields.number('emblem') ?? 1;
    this.membersCount = fields.number('membersCount') ?? 0;
    this.rating = fields.number('rating') ?? 0;
    this.requiredLevel = fields.number('requiredLevel') ?? 0;
    this.players = (fields.records('players') ?? []).map((player) => new ClanPlayer(player));
    return this;
  }

  /**
   * The plain values without the players.
   */
  getInfo() {
    const { id, name, emblem, membersCount, rating, requiredLevel } = this;
    return { id, name, emblem, membersCount, rating, requiredLevel };
  }

  load(onSuccess: Callback = () => {}, onFailure: Callback = () => {}): void {
    this.loadRequest((record) => {
      if (isRecord(record)) {
        this.update(record);
        // Runs after the update and before the caller's own callback, so both see the new data.
        this.onLoaded();
        onSuccess();
      } else {
        // A bad answer is reported, but the clan keeps its old data and the caller still hears of
        // the failure.
        throwAsync('A clan that is none');
        onFailure();
      }
    }, onFailure);
  }

  protected loadRequest(onSuccess: (record: unknown) => void, onFailure: Callback): void {
    mirvane.restClient.get(
      `/clans/claninfo/${encodeURIComponent(this.id ?? '')}`,
      undefined,
      onSuccess,
      onFailure,
    );
  }

  isUserClan(): boolean {
    // Without the first test a clan with no id would match a player who has no clan, as both ids
    // are undefined.
    return this.id !== undefined && this.id === mirvane.userClan?.id;
  }

  isFull(): boolean {
    return this.membersCount >= ClansConfig.MAX_SIZE;
  }

  isAppropriate(): boolean {
    // An equal level is enough: 7 required and 7 shown will do, if there is room.
    return !this.isFull() && this.requiredLevel <= getShownLevel();
  }

  /**
   * Undefined as long as the players are not loaded, or when none of them is the owner.
   */
  getOwner(): string | undefined {
    return this.players.find((player) => player.isOwner())?.id;
  }
}
