import { host } from '../../../engine/host.ts';
import { throttle } from '../../../engine/util/callbacks.ts';
import { parseInterval } from '../../../engine/util/intervals.ts';
import { CountDown, type CountDownOptions } from './CountDown.ts';

/** Longer than any run of the game. */
const FOR_EVER = parseInterval('120 months');

/** Calls back each time the period has passed, sleep included. */
export class Interval extends CountDown {
  constructor(callback: (left: number) => void, period: number, options?: CountDownOptions) {
    super(FOR_EVER, { ...options, onTick: throttle(period, callback, host.now()) });
  }
}
