import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';

/** Faces for players without a picture of their own. */
const FACES = Array.from({ length: 12 }, (_, index) => `face_${index + 1}`);
const NAMES = ['android_avatar', 'ios_avatar', 'game_distribution', ...FACES];
const portrait = composed(NAMES, (name) => frame('avatars', name));
export const AVATARS_BUNDLE = 'avatars';

/** The game's own picture that "#avatars/face_1.png" stands for. So it travels between players. */
export function findOwnAvatar(address: string): string | undefined {
  const [, name = ''] = /^#avatars\/(\w+)\.png$/.exec(address) ?? [];
  return NAMES.includes(name) ? portrait(name) : undefined;
}

/** A face for somebody who has no picture: others beside him look different. */
export const addressOfFace = (index: number) => `#avatars/${FACES[index % FACES.length]}.png`;

/** What others say of their pictures is not loaded unseen: it has to be one of the game's own, or on the web. */
export function readAvatar(value: unknown): string | undefined {
  if (typeof value !== 'string') return undefined;
  return /^https?:\/\//.test(value) || findOwnAvatar(value) ? value : undefined;
}
