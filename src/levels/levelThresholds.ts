/** Index by index, the experience that leads from a level to the next. The table goes on after its first entries. */
export const LEVEL_THRESHOLDS: number[] = [20, 100, 150, 400, 550, 1500, 2500];

const ENTRIES = 100;
/** Each further step is larger than the one before it. */
const STEP = { first: 1400, growth: 200 };

let step = STEP.first;
while (LEVEL_THRESHOLDS.length < ENTRIES) {
  LEVEL_THRESHOLDS.push(LEVEL_THRESHOLDS.at(-1)! + step);
  step += STEP.growth;
}
const lastStep = step - STEP.growth;

/** Beyond the table the last step repeats. */
export function getLevelThreshold(level: number): number {
  const last = ENTRIES - 1;
  return LEVEL_THRESHOLDS[level] ?? LEVEL_THRESHOLDS[last]! + (level - last) * lastStep;
}
