/*
 * Compiles one small, faultless board again and again, each time with a few fields replaced, and
 * compares the level or the list of problems. The pictures are 6 columns by 5 rows, and the
 * messages count rows and columns from 1 while the level counts x and y from 0. Each change has to
 * leave the rest of the board valid, because most tests expect the complete list of problems.
 */
import { describe, expect, it } from 'vitest';
import type { BoardSource } from '../../content/boards/BoardSource.ts';
import { Families } from '../../src/units/families/Families.ts';
import { compileBoard } from './boards.ts';

const families = new Families();
// Without the debug mode, placeholder_0 is not found, which one of the cases below relies on.
families.initialize();

const fogLegend = { a: 'fog0', b: 'fog1' };
/**
 * The letter x names a unit that does not exist; the board itself does not use it.
 */
const unitLegend = { w: 'wood_0', g: 'woodgenerator_0', x: 'nothing_7' };
const board: BoardSource = {
  // Far enough upwards that units have their windows in view.
  visibleBox: { width: 1, height: 1, cutTop: -1 },
  ground: '000000\n011110\n011110\n011199\n000099',
  terrain: '......\n.s....\n......\n......\n......',
  fog: { legend: fogLegend, text: '......\n.a@bb.\n.aab@.\n.aaa..\n......' },
  places: {
    legend: { S: { region: 'ships', size: 2 } },
    text: '......\n......\n......\n....SS\n....SS',
  },
  units: [{ legend: unitLegend, text: '......\n.gg...\n.gg...\n.w....\n......' }],
  decorations: [{ code: 'palm', x: 3, y: 0 }],
};

/**
 * The change replaces whole fields and not parts of them, so a new fog has to bring its legend
 * along. The list of problems is new for each call.
 */
function compile(change: Partial<BoardSource> = {}) {
  const problems: string[] = [];
  return { level: compileBoard({ ...board, ...change }, families, problems), problems };
}

it('turns pictures into a level', () => {
  const { level, problems } = compile();
  expect(problems).toEqual([]);
  expect(level.map[3]).toBe('011199');
  // The head counts as a cell of its block: fog0 has 2 + 2 + 3 cells, one of them the "@" beside
  // an "a". The four letters S are one object of size 2, so ships has a single position, its upper
  // left cell.
  expect(level.regions).toMatchObject({
    fog0: { head: { x: 2, y: 1 }, positions: { length: 7 } },
    fog1: { head: { x: 4, y: 2 }, positions: { length: 4 } },
    ships: { positions: [{ x: 4, y: 3 }] },
  });
  expect(level.field).toEqual([
    { code: 'woodgenerator', stage: 0, x: 1, y: 1 },
    { code: 'wood', stage: 0, x: 1, y: 3 },
  ]);
});

/**
 * Each text becomes a picture of its own, which lets two units be drawn on the same cell.
 */
const units = (...texts: string[]) => ({ units: texts.map((text) => ({ legend: unitLegend, text })) });
const fog = (text: string) => ({ fog: { legend: fogLegend, text } });

// One slip may bring two messages: the "3" is no ground, and since it is neither 1 nor 2, the fog
// above it is reported, too. For the slope, the 2 in row 3, column 3 turns the 1 in row 4, column
// 2 into one. The unit in two blocks starts in fog0 at column 3, so its cells in column 4, which
// belong to fog1, are named in both rows.
it.each<[string, Partial<BoardSource>, string[]]>([
  [
    'a strange tile',
    { ground: board.ground.replace('0\n011110', '0\n011310') },
    ['row 2, column 4: "3" is no ground', 'row 2, column 4: the fog of fog1 lies on water'],
  ],
  [
    'a short row',
    { terrain: '......\n.....\n......\n......\n......' },
    ['row 2, column 1: the terrain has 5 columns instead of 6'],
  ],
  [
    'a block without a head',
    fog('......\n.a@bb.\n.aabb.\n.aaa..\n......'),
    ['row 2, column 4: fog1 has no head'],
  ],
  [
    'a unit on a slope',
    { ground: '000000\n011110\n012110\n011199\n000099', ...units('......\n......\n......\n.w....\n......') },
    ['row 4, column 2: wood_0 cannot stand here'],
  ],
  [
    'a unit in two blocks',
    units('......\n..gg..\n..gg..\n......\n......'),
    [2, 3].map((row) => `row ${row}, column 4: woodgenerator_0 lies in two blocks of fog`),
  ],
  [
    'two units on one cell',
    units('......\n..w...\n......\n......\n......', '......\n..w...\n......\n......\n......'),
    ['row 2, column 3: wood_0 stands where wood_0 is'],
  ],
  [
    'a large unit drawn in part',
    units('......\n.gg...\n.g....\n......\n......'),
    ['row 3, column 3: "g" covers this cell, too'],
  ],
  [
    'a unit that only developers have',
    { units: [{ legend: { w: 'placeholder_0' }, text: '......\n.w....\n......\n......\n......' }] },
    ['row 2, column 2: there is no unit placeholder_0'],
  ],
  [
    'a unit that is made no more',
    { units: [{ legend: { w: 'knight_1' }, text: '......\n.w....\n......\n......\n......' }] },
    ['row 2, column 2: knight_1 is made no more'],
  ],
  [
    'a unit of another board',
    { page: 'xmas', ...units('......\n.w....\n......\n......\n......') },
    ['row 2, column 2: wood_0 lives on other boards; its family\'s "expeditions" say where'],
  ],
  [
    'an unknown unit',
    units('......\n.x....\n......\n......\n......'),
    ['row 2, column 2: there is no unit nothing_7'],
  ],
])('names %s', (_, change, expected) => {
  expect(compile(change).problems).toEqual(expected);
});

it('keeps room above the last buildings', () => {
  // Leaving out the negative cutTop of the common board takes away the room above. Other units may
  // be reported as well, hence toContain.
  const { problems } = compile({ visibleBox: { width: 1, height: 1 } });
  expect(problems).toContain(
    'row 2, column 2: the view ("visibleBox") ends less than 300 points above woodgenerator_0',
  );
});

it('gives every place for a landmark its spot', () => {
  const places = {
    legend: { L: { region: 'landmarks', size: 2 as const } },
    text: '......\n...LL.\n...LL.\n......\n......',
  };
  // The fog is the same as on the common board; all four cells of the landmark lie in fog1, so no
  // border between blocks is crossed.
  const { level, problems } = compile({ places, fog: fog('......\n.a@bb.\n.aab@.\n.aaa..\n......').fog });
  expect(problems).toEqual([]);
  expect(level.field).toContainEqual({ code: 'landmarkspot', stage: 0, x: 3, y: 1 });
});

it('lets a factory stand on the end of its belt, and nothing else', () => {
  // The belt covers columns 2 to 4 of row 3, and the lower half of the unit lies on columns 2 and
  // 3. A unit that may not stand there is therefore reported twice.
  const belt = (unit: string) =>
    compile({
      page: 'dragonia',
      places: {
        legend: { t: { region: 'toyfactory', size: 1 } },
        text: '......\n......\n.ttt..\n......\n......',
      },
      units: [{ legend: { f: unit }, text: '......\n.ff...\n.ff...\n......\n......' }],
    }).problems;
  expect(belt('drfactory_0')).toEqual([]);
  expect(belt('drhouse_0')).toHaveLength(2);
});

describe('blocks of fog', () => {
  // The picture of the fog stays as it is; only the letter b now names a block whose key marks it
  // as for sale.
  const forSale = (change: Partial<BoardSource>) =>
    compile({
      fog: { legend: { a: 'fog0', b: 'moneyFog1' }, text: board.fog.text },
      places: { legend: {}, text: '......\n......\n......\n......\n......' },
      ...change,
    });

  it('have no source under their heads', () => {
    const legend = { s: 'woodsource_1' };
    const { problems } = compile({ units: [{ legend, text: '......\n..s...\n......\n......\n......' }] });
    expect(problems).toEqual(['row 2, column 3: the head of fog0 is a source, which fences the block in']);
  });

  it('hold something of value on every cell when they are for sale', () => {
    // In row 3, the coins at column 4 have no price and column 5 is empty. Both count as nothing
    // of value, while the two pieces of wood above them pass.
    const text = '......\n...ww.\n...d..\n......\n......';
    const { problems } = forSale({ units: [{ legend: { w: 'wood_0', d: 'coins_0' }, text }] });
    expect(problems).toEqual([
      'row 3, column 4: moneyFog1 has nothing of value here',
      'row 3, column 5: moneyFog1 has nothing of value here',
    ]);
  });

  it('have open water or a cell for their balloons when they are for sale', () => {
    // Land surrounds the block here, and wood on all four of its cells keeps the check for value
    // quiet, so that only the balloons are left to complain about.
    const inland = {
      ground: '111111\n111111\n111111\n111199\n000099',
      units: [{ legend: { w: 'wood_0' }, text: '......\n...ww.\n...ww.\n......\n......' }],
    };
    expect(forSale(inland).problems).toEqual([
      'row 3, column 5: moneyFog1 has no open water for its balloons; name a cell for them',
    ]);
    // A cell named in the source replaces the search for water, and ends up in the region.
    const { level, problems } = forSale({ ...inland, balloons: { moneyFog1: { x: 5, y: 1 } } });
    expect(problems).toEqual([]);
    expect(level.regions.moneyFog1).toMatchObject({ balloons: { x: 5, y: 1 } });
  });
});

it('keeps land out of what the view cuts away', () => {
  const { problems } = compile({ visibleBox: { width: 0.5, height: 1 } });
  // The edge of the narrower view falls between column 2, where x + y is 2, and column 3, where it
  // is 3.
  expect(problems).toContain('row 2, column 2: the view is cut here, so there must be water');
  expect(problems).not.toContain('row 2, column 3: the view is cut here, so there must be water');
});
