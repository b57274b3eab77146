/*
 * Reads one member's record into fixed fields, with a default for what is missing, and answers
 * whether he is the player or the owner.
 */
import { RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { readAvatar } from '../../framework/ui/avatars.ts';
import { mirvane } from '../../mirvane.ts';
import { ClansConfig } from './ClansConfig.ts';
import { nameMember } from './nameMember.ts';

/** A member of a clan. */
export class ClanPlayer {
  readonly id: string;
  /** From 0. */
  readonly level: number;
  readonly name: string;
  readonly avatar: string;
  readonly role: number;

  constructor(record: Record<string, unknown>) {
    const fields = new RecordFields(record);
    this.id = fields.text('id') ?? '';
    this.level = fields.number('level') ?? 0;
    this.name = nameMember(this.id, fields.text('name'));
    this.avatar = readAvatar(record.avatar) ?? '';
    // A record without a role makes a plain member, not an owner.
    this.role = fields.number('role') ?? ClansConfig.ROLE_MEMBER;
  }

  getInfo() {
    const { id, level, name, avatar, role } = this;
    return { id, level, name, avatar, role };
  }

  /**
   * Compares with the id of the moment, which can change when the player signs in.
   */
  isUser(): boolean {
    return this.id === mirvane.user.id;
  }

  isOwner(): boolean {
    return this.role === ClansConfig.ROLE_OWNER;
  }
}
