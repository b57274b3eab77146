import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { Color } from '../../engine/Color.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { Arrival } from '../../merge/game/spawning.ts';
import { FormatTimePeriod } from '../core/FormatTimePeriod.ts';
import type { DeltaOptions } from '../ui/animations/AnimateDelta.ts';
import { fitToBox } from '../ui/kit/arrange.ts';
import { fly, type RewardFlight, type RewardSource, showArrival } from './flights.ts';
import {
  countIcons,
  type FollowUp,
  type RewardType,
  type RewardTypeName,
  RewardTypes,
} from './RewardTypes.ts';
import { type RewardValue, readPlain } from './RewardValue.ts';

const CHECKMARK = frame('reward_icons', 'checkmark_png');
const GREEN = new Color(94, 210, 0);

/** What whoever gives rewards says of them. One record serves all rewards of one grant, and no second grant. */
export interface RewardOptions {
  /** Names the occasion in reports. */
  event?: string;
  /** A target in place of each type's own. */
  target?: string;
  /** Runs once, when the first reward has landed; rewards of nothing never land. */
  onFinish?: () => void;
  /** Units go to the main board, whatever board is played. */
  toMainWorld?: boolean;
}

/** One thing that the player gets: first into his record, then before his eyes. */
export class Reward {
  value: RewardValue;
  /** Set by the grant, for the end of the flight. */
  handler: FollowUp | undefined;
  /** Units of the grant that stand on the board and are not seen there yet. */
  arrivals: Arrival[] | undefined;
  /** Where the amount rises at the source. */
  sourceDelta: DeltaOptions | undefined;
  readonly row: RewardType;

  constructor(
    readonly type: RewardTypeName,
    value: unknown,
    readonly options: RewardOptions = {},
  ) {
    this.row = RewardTypes[type];
    this.value = (this.row.read ?? readPlain)(type, value);
  }

  /** With 0 nothing is given, and nothing shown. */
  getAmount(): number {
    const { amount, time, subscription } = this.value;
    return amount ?? time ?? (subscription ? 1 : 0);
  }

  receiveReward(): void {
    if (this.getAmount()) this.handler = this.row.handler?.(this);
  }

  /** Gives the same once more, where the type allows that. */
  doubleReward(): void {
    if (!this.row.doubles) return;
    this.receiveReward();
    const { amount = 0, time } = this.value;
    this.value = time === undefined ? { ...this.value, amount: 2 * amount } : FormatTimePeriod(2 * time);
  }

  getText(prefix: string): string {
    const { row, value } = this;
    return row.text?.(value, prefix) ?? `${prefix}${this.getAmount()}`;
  }

  /** Stands in place of the text, where there is no amount. */
  getCheckmark(): Node | undefined {
    const { subscription, amount } = this.value;
    if (!subscription || amount) return undefined;
    const mark = new Sprite(CHECKMARK);
    mark.color = GREEN;
    return mark;
  }

  getIcon(): Node {
    const { row, type, value } = this;
    const icon = row.icon?.(value);
    if (icon) return typeof icon === 'string' ? new Sprite(icon) : icon;
    throwAsync(`Reward icon is undefined - ${type}`);
    return new Node();
  }

  getSmallIcon(): Node {
    const small = this.row.smallIcon?.(this.value);
    const icon = small ? new Sprite(small) : this.getIcon();
    fitToBox(icon, { height: styles.Reward.smallIcon });
    return icon;
  }

  getFlyingAmount(): number {
    return (this.row.countIcons ?? countIcons)(this.getAmount(), this.value);
  }

  getFlyingTarget(): string {
    return this.options.target ?? this.row.target?.(this) ?? this.type;
  }

  listControls(): string[] {
    return [this.row.controls ?? []].flat();
  }

  listBundles(): string[] {
    return [this.row.bundle ?? []].flat();
  }

  /** Lets it be seen flying from a source, and lands it. */
  collectRewardsAnimation(source: RewardSource | undefined, options: RewardFlight): void {
    fly(this, source, options);
  }

  /** It has landed. */
  onAnimationFinished(): void {
    const { options, handler } = this;
    handler?.();
    const { onFinish } = options;
    options.onFinish = undefined;
    onFinish?.();
    showArrival(this);
  }
}
