import { LivesFeast } from './LivesFeast.ts';

/** As in the feast of energy, only that swarms carry coins. */
export class SoftFeast extends LivesFeast {}
