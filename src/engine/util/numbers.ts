import { engineHooks } from '../hooks.ts';

export function padZeroes(value: number | string, width: number): string {
  return String(value).padStart(width, '0');
}

/** The number in a price text such as "1,99 €". */
export function extractNumber(text: string | undefined): number | undefined {
  if (!text) return undefined;
  const digits = text.replace(/[^\d.,]/g, '').replaceAll(',', '.');
  return digits.includes('.') ? Number.parseFloat(digits) : Number.parseInt(digits, 10);
}

const isDigits = (value: unknown): value is string => typeof value === 'string' && /^\d+$/.test(value);

/** True for a number and for a text of digits. */
export function isNumber(value: unknown): boolean {
  return isDigits(value) || (typeof value === 'number' && !Number.isNaN(value));
}

/** A text of digits becomes its number, anything else stays. */
export function castType<T>(value: T): T | number {
  return isDigits(value) ? Number.parseInt(value, 10) : value;
}

export function sign(value: number): number {
  return value > 0 ? 1 : value < 0 ? -1 : 0;
}

export function increment(value: unknown): number {
  return typeof value === 'number' && !Number.isNaN(value) ? value + 1 : 1;
}

/**
 * The text hash that seeds the random generator. The running value is deliberately not reduced to
 * 32 bits: the generator needs it whole. Checksums take `hashCode32`.
 */
export function hashCode(value: unknown): number {
  if (value === undefined || value === null || Number.isNaN(value)) return 0;
  const text = String(value);
  let hash = 0;
  for (let i = 0; i < text.length; i++) hash = (hash << 5) - hash + text.charCodeAt(i);
  return hash;
}

/** The hash reduced to a signed 32-bit number. */
export function hashCode32(value: unknown): number {
  return hashCode(value) | 0;
}

export function colorToHex(color: { r: number; g: number; b: number }): number {
  return color.r * 65536 + color.g * 256 + color.b;
}

export const LEVELS_PER_EPISODE = 15;

/** A level's number as the player sees it. */
export function humanReadableNumber(place: { floatLevel?: number }): number;
export function humanReadableNumber(episode: number | string | undefined, level: number): number;
export function humanReadableNumber(
  place: number | string | undefined | { floatLevel?: number },
  level = 0,
): number {
  if (typeof place !== 'object') {
    const episode = Number.parseInt(String(place), 10) || 0;
    return episode * LEVELS_PER_EPISODE + level + 1;
  }
  const floatLevel = place.floatLevel ?? 0;
  if (engineHooks.gameType() === 'merge') return Math.ceil(floatLevel) + 1;
  const episode = Math.trunc(floatLevel);
  return humanReadableNumber(episode, Math.round((floatLevel - episode) * LEVELS_PER_EPISODE));
}
