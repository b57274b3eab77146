import { isLocalhost } from '../../../boot/address.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Availability } from '../Availables.ts';
import { Random } from '../Random.ts';
import { DataLoader } from '../storage/DataLoader.ts';
import { DataLoaderTypes } from '../storage/DataLoaderTypes.ts';

/** How events name the groups. */
const GROUP_NAMES = ['a', 'b', 'c', 'd'];

interface Test {
  available: Availability;
  /** The share of the players who belong to the first group. */
  weight?: number;
  /** Only what happens there counts. */
  expeditions?: readonly string[];
  /** Purchases of single goods count as well. */
  productEvent?: boolean;
}

const inDevelopment: Availability = { projectName: ['fennick'], debugMode: true };

const tests = {
  growthfund: { available: inDevelopment },
  newmissions: { available: inDevelopment },
  caravan: { available: inDevelopment },
  singleoffer: { available: { projectName: ['brastow', 'quendal', 'sornel'] } },
} satisfies Record<string, Test>;

export type TestId = keyof typeof tests;

interface EventParameters extends Record<string, unknown> {
  expedition?: string;
  /** Events of this kind are told only by tests that ask for it. */
  testType?: 'productEvent';
}

/** Shows one half of the players something else than the other, and tells the two apart in events. */
export class ABTest {
  static readonly A = 0;
  static readonly B = 1;
  static readonly C = 2;
  static readonly D = 3;

  private groups = new Map<TestId, number>();

  /** A player belongs to the same groups on every device with his id. */
  updateGroups(): this {
    const { user } = mirvane;
    const forced = DataLoader.loadFields(DataLoaderTypes.ABTEST);
    this.groups.clear();
    for (const [id, { available, weight = 0.5 }] of Object.entries<Test>(tests) as [TestId, Test][]) {
      if (!user.checkAvailable(available)) continue;
      const drawn = isLocalhost() || Random.seededDouble(user.id + id) <= weight ? ABTest.A : ABTest.B;
      this.groups.set(id, forced?.number(id) ?? drawn);
    }
    return this;
  }

  forceGroup(test: TestId, group: number): void {
    const forced = DataLoader.load(DataLoaderTypes.ABTEST) as object | undefined;
    DataLoader.save(DataLoaderTypes.ABTEST, { ...forced, [test]: group });
    this.updateGroups();
  }

  getGroup(test: TestId): number | undefined {
    return this.groups.get(test);
  }

  /** Until the groups are drawn anew. */
  setGroup(test: TestId, group: number): void {
    this.groups.set(test, group);
  }

  /** A board is about to open: tests that change its rules do so here. */
  ChangeConfigsForAB(_pageId: string): void {}

  logEvent(test: TestId, name: string, parameters?: EventParameters): void {
    const group = this.groups.get(test);
    if (group !== undefined) logEvent(`ab_${test}_${GROUP_NAMES[group]}_${name}`, parameters);
  }

  /** Tells it once for every test that the player takes part in. */
  allLogEvent(name: string, parameters: EventParameters = {}): void {
    const { testType, expedition = mirvane.travelBook.getCurrentExpedition()?.episode } = parameters;
    for (const id of this.groups.keys()) {
      const test: Test = tests[id];
      if (testType && !test[testType]) continue;
      if (test.expeditions && !test.expeditions.includes(expedition ?? '')) continue;
      this.logEvent(id, name, parameters);
    }
  }

  // ---- what is tried

  GROWTH_FUND(): boolean {
    return mirvane.config.name !== 'fennick' || this.getGroup('growthfund') === ABTest.A;
  }

  NEW_MISSIONS(): boolean {
    return this.getGroup('newmissions') === ABTest.A;
  }

  CARAVAN(): boolean {
    return this.getGroup('caravan') === ABTest.A;
  }

  SINGLE_OFFER(): boolean {
    return this.getGroup('singleoffer') === ABTest.A;
  }
}
