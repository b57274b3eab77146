/*
 * Checks the collection at two levels: the helpers that choose a tab and an icon, and the built
 * windows, icons and hero details. The tests share mirvane, so each opens stages in its library
 * first and then reads the tab, text, balance or scroll position that results. Those that build
 * nodes call showWindows beforehand, and where something is timed they step the stage themselves
 * before looking.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { openMergeGame } from '../../../test/mergeGame.ts';
import { usePageStorage } from '../../../test/pageStorage.ts';
import { makeStage } from '../../../test/stage.ts';
import { touches } from '../../../test/touches.ts';
import { showWindows } from '../../../test/windows.ts';
import { Label } from '../../engine/Label.ts';
import { Button } from '../../framework/ui/Button.ts';
import { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { mirvane } from '../../mirvane.ts';
import { findPlace, findTab } from './findPlace.ts';
import { HeroDetailsLayout } from './HeroDetailsLayout.ts';
import { listHeroPlaces } from './HeroesTab.ts';
import { UnitLibraryIcon } from './UnitLibraryIcon.ts';
import { UnitLibraryIconBg } from './UnitLibraryIconBg.ts';
import { UnitLibraryIconFooter } from './UnitLibraryIconFooter.ts';
import { UnitsLibraryWindow } from './UnitsLibraryWindow.ts';

beforeEach(() => {
  useTestClock();
  usePageStorage();
  openMergeGame({ rows: ['..'] });
});

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  makeStage();
});

/**
 * Stages count from zero: wood(0) is the first of its family.
 */
const wood = (stage: number) => ({ code: 'wood', stage });

// A wanted unit goes before fresh ones, and fresh ones before the first tab. Lava is in none of
// the tabs, so wanting it falls through to tab 0.
it('opens where the player wants to look, or where something waits for him', () => {
  const tabs = new Map([
    ['0', ['dwarf']],
    ['1', ['wood', 'stone']],
    ['4', ['woodchest']],
  ]);
  // These icons are all wood, so a chest can decide the tab without having an icon here. In the
  // fourth case tab 4 comes from the wanted chest, while stage 0 comes from the fresh wood.
  const icons = [0, 1, 2].map((stage) => ({ unit: wood(stage) }));
  const places = [
    { fresh: [], wanted: undefined, tab: '0', stage: undefined },
    { fresh: [{ code: 'woodchest', stage: 1 }], wanted: undefined, tab: '4', stage: undefined },
    { fresh: [wood(1), wood(2)], wanted: undefined, tab: '1', stage: 1 },
    { fresh: [wood(0)], wanted: { code: 'woodchest', stage: 0 }, tab: '4', stage: 0 },
    { fresh: [wood(0)], wanted: wood(2), tab: '1', stage: 2 },
    { fresh: [], wanted: { code: 'lava', stage: 0 }, tab: '0', stage: undefined },
  ];
  for (const { fresh, wanted, tab, stage } of places) {
    // Without this, units opened for one case would still be fresh in the next.
    mirvane.unitsLibrary.reset();
    for (const unit of fresh) mirvane.unitsLibrary.openUnit(unit);
    expect([findTab(tabs, wanted), findPlace(icons, wanted)?.unit.stage]).toEqual([tab, stage]);
  }
});

// Heroes not yet met leave undefined in the list instead of being dropped, so the elf stays fourth
// although king and bear before him are missing.
it('shows heroes whose things have turned up before their turn', () => {
  mirvane.unitsLibrary.openUnit({ code: 'elf', stage: 0 });
  const [dwarf, king, bear, elf, ...others] = listHeroPlaces();
  expect([dwarf, king, bear, elf]).toEqual(['dwarf', undefined, undefined, 'elf']);
  expect(others.filter(Boolean)).toEqual([]);
});

it('calls the crop the best of a plant, not what withers', () => {
  showWindows();
  // Gathers the texts of each stage's footer, joined into one string; a footer without labels
  // gives an empty one.
  const levels = mirvane.families.get('apple')!.units.map((_, stage) => {
    const said: string[] = [];
    UnitLibraryIconFooter.create({ code: 'apple', stage }, () => {}).performRecursive((node) => {
      if (node instanceof Label) said.push(node.getString());
    });
    return said.join();
  });
  // Indexes 3, 4 and 5 remain after the slice: an ordinary level, the crop marked as the highest,
  // and the withered last stage with no text.
  expect(levels.slice(3)).toEqual(['UnitLibraryIcon.level', 'UnitLibraryIcon.level.max', '']);
});

it('pays for a new stage once, and changes nothing but its tile', () => {
  const stage = showWindows();
  for (const unit of [wood(0), wood(1)]) mirvane.unitsLibrary.openUnit(unit);
  mirvane.meta.displayIfFree({
    focus: 'collection',
    action: (done) => mirvane.meta.openWindow(done, () => new UnitsLibraryWindow(wood(0)).open()),
  });
  // Lets the window open and build its icons before they are searched for.
  stage.frame(0.1, 10);
  const tiles: UnitLibraryIcon[] = [];
  mirvane.windows.currentWindow()!.performRecursive((node) => {
    if (node instanceof UnitLibraryIcon) tiles.push(node);
  });
  const tile = tiles.find(({ unit }) => unit.code === 'wood' && unit.stage === 0);
  let collect: Button | undefined;
  tile!.performRecursive((node) => {
    if (node instanceof Button) collect = node;
  });
  // Spied on after the tiles are built, so that updates made while building them are not counted.
  const changes = vi.spyOn(UnitLibraryIconBg.prototype, 'updateStatus');
  const before = mirvane.user.soft;
  touches(stage).tap(collect!);
  touches(stage).tap(tile!);
  // Both the button and the tile under it were tapped. A second payment of the same size would
  // make the difference 6.
  expect(mirvane.user.soft - before).toBe(3);
  expect(changes).toHaveBeenCalledTimes(1);
  expect(mirvane.unitsLibrary.isFresh(wood(1))).toBe(true);
});

it('brings a hero’s things to their place also while his story is told', () => {
  const stage = showWindows();
  // Opens all stages of the king, while the details below are asked for his first one.
  for (const index of mirvane.families.get('king')!.units.keys())
    mirvane.unitsLibrary.openUnit({ code: 'king', stage: index });
  const details = HeroDetailsLayout.create('king', 300, { code: 'king', stage: 0 });
  stage.scene.addChild(details);
  let row: ScrollView | undefined;
  details.performRecursive((node) => {
    if (node instanceof ScrollView) row = node;
  });
  stage.frame(0.1, 3);
  // The position before the story is shown, to compare with the one after it.
  const end = row!.getContainerPosition();
  details.choice = true;
  stage.frame(0.1, 30);
  // The row has to move although it is hidden, so that the right things are in sight when it comes
  // back.
  expect(row!.getContainerPosition()).not.toEqual(end);
  expect(row!.visible).toBe(false);
});
