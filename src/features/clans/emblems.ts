import { frame } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { rangeArray } from '../../engine/util/collections.ts';

/** From 1 on. */
export const EMBLEMS_AMOUNT = 12;
const EMBLEMS = rangeArray(1, EMBLEMS_AMOUNT);
const emblemFrame = composed(EMBLEMS, (emblem) => frame('clan_banner', `emblem_${emblem}`));

/** The picture by which a clan is known. One that this game does not have yet is shown as the first. */
export const getEmblemFrame = (emblem: number): string => emblemFrame(EMBLEMS.includes(emblem) ? emblem : 1);
