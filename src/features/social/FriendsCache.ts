/*
 * Keeps a list of friends and the player's own name and picture, and stores both so that they
 * outlast a reload. `load` brings back what was stored, and `reload` replaces the list with the
 * network's answer. Both pass through `readFriend`, so stored and fresh entries obey the same
 * rules. `isInvitable` decides which list is asked for and under which key it is kept, so two
 * caches can live side by side.
 */
import { textKey } from '../../boot/resources/names.ts';
import { host } from '../../engine/host.ts';
import type { Node } from '../../engine/Node.ts';
import { Messages } from '../../framework/core/Messages.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { Avatar } from '../../framework/ui/Avatar.ts';
import { readAvatar } from '../../framework/ui/avatars.ts';
import { mirvane } from '../../mirvane.ts';
import { CODE_SUCCEED, type SocialUser } from './Social.ts';

export interface Friend {
  id: string;
  name?: string;
  avatar?: string;
}

function readFriend(entry: unknown): Friend | undefined {
  if (!isRecord(entry)) return undefined;
  const fields = new RecordFields(entry);
  const id = fields.text('id');
  // An entry without an id is dropped, since the id is the key of the map.
  return id ? { id, name: fields.text('name'), avatar: readAvatar(entry.avatar) } : undefined;
}

/** A person as the network describes him. */
function fromNetwork({ id, first_name, picture }: SocialUser): unknown {
  // Takes the shape in which friends are stored, so that `readFriend` can check it. The `name`
  // comes from `first_name`, and the network's own `name` is not used.
  return { id, name: first_name, avatar: picture?.data?.url };
}

/** What the network has last said of the player's friends, and of himself. Friends play the game or can be invited. */
export class FriendsCache {
  private friends = new Map<string, Friend>();
  private player: Friend | undefined;
  /** 0 when there never was an answer. */
  private lastUpdateTime = 0;
  /** Called with the player's id of before when he has another name or picture. */
  readonly playerInfoChangedListeners = new Map<string, (oldId: string) => void>();

  constructor(readonly isInvitable: boolean) {}

  private get storageKey(): string {
    return this.isInvitable ? DataLoaderTypes.INVITABLE_FRIENDS : DataLoaderTypes.FRIENDS;
  }

  load(): this {
    const stored = DataLoader.load(this.storageKey);
    if (!isRecord(stored)) return this;
    // Only the values matter: the ids are read again from the entries, not from the keys they were
    // stored under.
    this.take(Object.values(isRecord(stored.data) ? stored.data : {}));
    this.player = readFriend(stored.player);
    // A record without a time counts as never answered, so `isEmpty` is true even if friends were
    // read.
    this.lastUpdateTime = new RecordFields(stored).number('when') ?? 0;
    return this;
  }

  private save(): void {
    const { friends, player, lastUpdateTime: when } = this;
    DataLoader.save(this.storageKey, { data: Object.fromEntries(friends), player, when });
  }

  /**
   * Saves the empty state as well, or the next `load` would bring the old friends back. The
   * listeners stay registered and are not called.
   */
  reset(): void {
    this.friends.clear();
    this.player = undefined;
    this.lastUpdateTime = 0;
    this.save();
  }

  private take(entries: readonly unknown[]): void {
    // The empty array makes `flatMap` leave out unreadable entries. If an id comes twice, the
    // later entry wins.
    const friends = entries.flatMap((entry) => readFriend(entry) ?? []);
    this.friends = new Map(friends.map((friend) => [friend.id, friend]));
  }

  /** Only a list that the network has given without an error says who is there. */
  reload(): void {
    const { social } = mirvane;
    if (!social.isLoggedIn()) return;
    const list = this.isInvitable ? 'listInvitableFriends' : 'listFriends';
    social[list]((code, people) => {
      // A failed answer leaves the old list and its time as they were. A successful empty list
      // does replace it.
      if (code !== CODE_SUCCEED || !Array.isArray(people)) return;
      this.take(people.filter(isRecord).map((person) => fromNetwork(person as unknown as SocialUser)));
      this.lastUpdateTime = host.now();
      this.save();
    });
  }

  // ---- friends

  /** The network has answered at least once. */
  haveData(): boolean {
    return this.lastUpdateTime > 0;
  }

  isEmpty(): boolean {
    return !this.haveData() || this.friends.size === 0;
  }

  inApp(id: string): boolean {
    return this.friends.has(id);
  }

  getById(id: string): Friend | undefined {
    return this.friends.get(id);
  }

  listIds(): string[] {
    return [...this.friends.keys()];
  }

  listFriends(): Friend[] {
    return [...this.friends.values()];
  }

  // ---- the player himself

  getPlayer(): Friend & { name: string } {
    // The fallbacks work field by field: a stored player without a name keeps his id and picture,
    // and only the name becomes the general one.
    const { id = mirvane.user.id, name, avatar } = this.player ?? {};
    return { id, name: name ?? Messages.get(textKey('Friends.You')), avatar };
  }

  updatePlayerInfo(person: SocialUser): void {
    const before = this.getPlayer();
    // The id comes last in the object so that the game's own id replaces the network's.
    this.player = readFriend({ ...(fromNetwork(person) as object), id: mirvane.user.id });
    this.save();
    const { id, name, avatar } = this.getPlayer();
    // Compares what `getPlayer` shows, fallbacks included, so a missing name that stays missing is
    // no change.
    if (id === before.id && name === before.name && avatar === before.avatar) return;
    // Goes through a copy, so a listener may add or remove listeners while it runs.
    for (const listener of [...this.playerInfoChangedListeners.values()]) listener(before.id);
  }

  /** His own picture, if he has one. */
  createPlayerAvatar(): Node | undefined {
    const { avatar } = this.getPlayer();
    return avatar ? Avatar.create({ avatar }, true) : undefined;
  }
}
