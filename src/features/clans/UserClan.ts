import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { mirvane } from '../../mirvane.ts';
import { Clan } from './Clan.ts';
import { lookUp, request } from './requests.ts';

/** The player's own clan. */
export class UserClan extends Clan {
  /** An earlier id of the player, under which the server still has him as a member. */
  private oldUserId: string | undefined;
  /** What he has asked for and not heard of: "help12", "gift7". */
  private asked = new Set<string>();

  start(): this {
    const record = DataLoader.loadFields(DataLoaderTypes.USER_CLAN);
    this.oldUserId = record?.text('oldUserId');
    this.asked = new Set(record?.texts('asked'));
    // The network says who the player is before the server is asked in his name.
    mirvane.social.whenInitialized('userClan', () => {
      const { id } = mirvane.user;
      if (this.oldUserId === id) this.setOldUserId(undefined);
      if (this.oldUserId) this.changeUserId(this.oldUserId, id);
      else this.load();
    });
    return this;
  }

  private save(): void {
    const { oldUserId, asked } = this;
    const isEmpty = !oldUserId && asked.size === 0;
    DataLoader.save(DataLoaderTypes.USER_CLAN, isEmpty ? undefined : { oldUserId, asked: [...asked] });
  }

  protected override loadRequest(onSuccess: (record: unknown) => void, onFailure: () => void): void {
    const path = `/clans/userclan/${encodeURIComponent(mirvane.user.id)}`;
    lookUp(path, { onSuccess, onRefused: onFailure, onFailure });
  }

  // ---- a player who has signed in goes on under another id

  private setOldUserId(id: string | undefined): void {
    if (id === this.oldUserId) return;
    this.oldUserId = id;
    this.save();
  }

  /** Takes the membership along, now or at a later start, and then looks where the player is. */
  changeUserId(oldUserId: string, newUserId: string): void {
    this.setOldUserId(oldUserId);
    const load = () => this.load();
    request(
      '/clans/changeuserid',
      { oldUserId, newUserId },
      {
        readsNothing: true,
        onSuccess: () => {
          this.setOldUserId(undefined);
          load();
        },
        onRefused: (error) => {
          console.log('The membership stays with the old id', error);
          load();
        },
        onFailure: load,
      },
    );
  }

  // ---- what the server may have booked without the player hearing of it

  isAsked(present: string): boolean {
    return this.asked.has(present);
  }

  /** Written before the question is sent: the page may be gone when the answer comes. */
  ask(present: string): void {
    this.asked.add(present);
    this.save();
    DataLoader.processSaveQueue();
  }

  settle(present: string): void {
    if (this.asked.delete(present)) this.save();
  }

  listAsked(): readonly string[] {
    return [...this.asked];
  }
}
