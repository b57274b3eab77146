import { throwAsync } from '../../engine/util/throwAsync.ts';
import type { TileModel } from './models/TileModel.ts';
import { countLarge, countSmall, type TilePattern } from './tilePatterns.ts';

export interface ChosenTiles<Model> {
  pattern: TilePattern;
  /** In the order in which the pattern takes them: the large ones first. */
  models: readonly Model[];
}

/** Finds room for what is for sale, and leaves out what matters least. */
export const LayoutAdjuster = {
  /** Of the products that may be missing the first go first. Where some are, a last tile may lead to all. */
  ChooseLayout<Model extends TileModel>(
    all: readonly Model[],
    patterns: readonly TilePattern[],
    optional: readonly string[],
    more?: Model,
  ): ChosenTiles<Model> | undefined {
    let large: readonly Model[] = all.filter((model) => !model.isSmall());
    const small = all.filter((model) => model.isSmall());
    const fit = (pattern: TilePattern) =>
      countLarge(pattern) === large.length &&
      trimOptional(small, countSmall(pattern), optional).length === countSmall(pattern);
    let pattern = patterns.find(fit);
    const isComplete = pattern !== undefined;
    while (!pattern) {
      const fewer = trimOptional(large, large.length - 1, optional);
      if (fewer.length === large.length) {
        throwAsync('select layout error - large tiles');
        return undefined;
      }
      large = fewer;
      pattern = patterns.find(fit);
    }
    const room = countSmall(pattern);
    const withMore = more && !isComplete ? [...trimOptional(small, room - 1, optional), more] : [];
    const shown = withMore.length === room ? withMore : trimOptional(small, room, optional);
    return { pattern, models: [...large, ...shown] };
  },
};

/** Leaves out one after another until there are no more than so many, or nothing else may be missing. */
function trimOptional<Model extends TileModel>(
  models: readonly Model[],
  limit: number,
  optional: readonly string[],
): readonly Model[] {
  const left = [...models];
  for (const id of optional) {
    if (left.length <= limit) break;
    const index = left.findIndex(({ product }) => product.itemId === id);
    if (index >= 0) left.splice(index, 1);
  }
  return left;
}
