/*
 * Checks what the views of units show while their components change. Each test lays out a
 * ShownBoard from rows of letters, where the place in a row is x and the row is y, and a legend
 * that says which unit a letter stands for. It then acts on a unit or component, lets seconds go
 * by with board.pass(), and reads the result from the view's children, its additional views or its
 * current animation. Many expectations compare several readings in one array, so a failure shows
 * them side by side.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { ShownBoard } from '../../../../test/boardView.ts';
import { listUnits } from '../../../../test/mergeGame.ts';
import { fetchLateScripts } from '../../../boot/resources/lateScripts.ts';
import { getDistance } from '../../../engine/geometry.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { CountDownView } from '../../../framework/ui/views/CountDownView.ts';
import { Spine } from '../../../framework/ui/views/Spine.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { UnitView as View } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import { shopTabs } from '../../../units/families/names.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import type { UnitAdditionalView } from '../UnitAdditionalView.ts';

afterEach(() => {
  vi.unstubAllGlobals();
});

/** What moves at a unit: its effects, and what each plays. */
function listEffects(view: UnitView): string[] {
  // An effect may hang in the view itself or one level down in a sign, so both are searched. The
  // unit's own sprite is left out, and sorting makes the result independent of the order in which
  // effects were added.
  const signs = view.listAdditionalViews().flatMap((sign) => (sign as UnitAdditionalView).children);
  return [...view.children, ...signs]
    .filter((child) => child instanceof Spine && child !== view.sprite)
    .map((child) => `${(child as Spine).spine.jsonName} ${(child as Spine).getCurrentAnimationName()}`)
    .sort();
}

/** The pale ground lies behind the picture. */
const hasPlot = ({ children }: UnitView) => children.some(({ zOrder }) => zOrder < 0);

/**
 * Opacity, red and blue are enough here: an unbuilt site is paler, at 180 of 255, and the yellow
 * light of a drag shows as blue falling to 0.
 */
const look = ({ sprite }: UnitView) => [sprite.opacity, sprite.color.r, sprite.color.b];

it('shows a site as it is, whenever its view is made, and lets it burst into colour', () => {
  const site = { code: 'wood', stage: 7, unbuilt: true, time: 10 * ONE_MINUTE };
  const board = new ShownBoard({ rows: ['s....'], legend: { s: site } });
  const unit = board.unitAt(0, 0);
  expect([look(board.viewAt(0, 0)), listEffects(board.viewAt(0, 0))]).toEqual([
    [180, 255, 255],
    ['buildable_icon_json idle'],
  ]);
  // Once somebody works here, the sign that invites building has to give way to the worker.
  board.game.workers.findFree()!.assign(unit);
  board.pass(1.5);
  expect(listEffects(board.viewAt(0, 0))).toEqual(['worker_json building']);

  // Another view takes over; the end of the old one changes nothing.
  const old = board.viewAt(0, 0);
  // Two views of one unit exist for a moment. Removing the old one must not clear the unit's link
  // to the new one, which is what the first entry below checks.
  const view = View.create(unit);
  old.parent!.addChild(view);
  old.onRemove();
  expect([unit.onGetView() === view, look(view), listEffects(view), hasPlot(view)]).toEqual([
    true,
    [180, 255, 255],
    [],
    true,
  ]);
  // Speeding up ends the work, and the change must reach the second view: full opacity, no worker,
  // and no ground behind it.
  board.game.workers.findAssigned(unit)!.speedUp();
  board.pass(1.5);
  expect([look(view), listEffects(view), hasPlot(view)]).toEqual([[255, 255, 255], [], false]);
});

it('shows where a padlock and a crop stand', () => {
  const board = new ShownBoard({
    rows: ['l.u.g', 'o....'],
    legend: {
      l: { code: 'woodchest', stage: 1, lockTime: 0 },
      u: { code: 'woodchest', stage: 2, lockTime: Date.UTC(2026, 0, 15, 11, 59) },
      g: { code: 'wheat', stage: 3, sinceLastHarvest: Date.UTC(2026, 0, 15, 11) },
      // Its time ended while the game was closed.
      o: { code: 'woodchest', stage: 1, lockTime: Date.UTC(2026, 0, 15, 10) },
    },
  });
  // The three units of the upper row stand at x 0, 2 and 4: a lock not yet started, a lock that is
  // running, and a growing crop.
  const effects = () => [0, 2, 4].map((x) => listEffects(board.viewAt(x, 0)));
  expect(effects()).toEqual([
    ['chest_animation_json stage2', 'unit_lock_json idle'],
    ['chest_animation_json stage3', 'unit_lock_json lock'],
    ['fruit_animation_json growing'],
  ]);
  expect(listEffects(board.viewAt(0, 1))).toEqual(['chest_animation_json stage2']);
  // A lock that hasn't started has nothing to count down, so it shows no clock.
  expect([0, 2].map((x) => !!board.viewAt(x, 0).getAdditionalView('timer'))).toEqual([false, true]);
  // Each unit takes one step on: the idle lock starts, the running one opens and loses its
  // padlock, and the crop ripens.
  board.unitAt(0, 0).findComponent('LockedComponent')!.start();
  board.unitAt(2, 0).findComponent('LockedComponent')!.unlock();
  board.unitAt(4, 0).findComponent('Fruit')!.makeReady();
  board.pass(2.5);
  expect(effects()).toEqual([
    ['chest_animation_json stage2', 'unit_lock_json lock'],
    ['chest_animation_json stage3'],
    ['fruit_animation_json ready'],
  ]);
});

it('counts down while a unit rests, and no longer once it is ready', () => {
  const now = Date.UTC(2026, 0, 15, 12);
  const board = new ShownBoard({
    page: 'dragonia',
    rows: ['h.f', '...'],
    legend: {
      h: { code: 'dragonblue', stage: 1, amount: 0, lastHarvested: now - 5 * ONE_MINUTE },
      f: { code: 'drgiftgenerator', stage: 0, pc: 'drgiftaxe', ps: 1, time: now - 29 * ONE_MINUTE },
    },
  });
  // Looks through the whole tree under the timer for the countdown's text. A unit without a timer
  // gives undefined, which is how the end of a clock is told from a clock at zero.
  const read = () =>
    [0, 2].map((x) => {
      let text: string | undefined;
      board
        .viewAt(x, 0)
        .getAdditionalView('timer')
        ?.performRecursive((node) => {
          if (node instanceof CountDownView) text = node.text!.getString();
        });
      return text;
    });
  // The clock is advanced in milliseconds, whereas board.pass() takes seconds.
  board.clock.advance(7000);
  expect(read()).toEqual(['04:50', '00:50']);
  board.clock.advance(30_000);
  expect(read()).toEqual(['04:20', '00:20']);
  // From 04:20 these 21 seconds lead to 03:59. The other clock had 20 seconds left, so it has run
  // out and is gone.
  board.pass(21);
  expect(read()).toEqual(['03:59', undefined]);
  // A full tank has nothing to wait for, so its clock goes although almost four minutes were left
  // on it.
  board.unitAt(0, 0).findComponent('Tank')!.refill();
  board.pass(1);
  expect(read()).toEqual([undefined, undefined]);
});

it('lights who takes in the dragged unit, and leaves no trace when the drag is cancelled', () => {
  const board = new ShownBoard({
    rows: ['w....', '..s..'],
    legend: { w: 'worker_4', s: { code: 'wood', stage: 7, unbuilt: true } },
  });
  const worker = board.unitAt(0, 0);
  const site = board.viewAt(2, 1);
  // Kept from before the drag, so that the end compares with what was really there and not with
  // fixed numbers.
  const before = look(site);
  worker.findComponent('Draggable')!.onPointToTarget(site.unit);
  board.pass(0.1);
  worker.onDragStart();
  worker.handleDragMove(2, 1);
  expect([look(site), !!site.getAdditionalView('arrow')]).toEqual([[255, 255, 0], true]);
  // Cancelling over a valid target must undo the light and the arrow, bring the worker back to
  // scale 1 and build nothing.
  worker.onDragCancel();
  board.pass(3);
  expect([look(site), site.getAdditionalView('arrow')]).toEqual([before, undefined]);
  expect([board.viewAt(0, 0).scaleX, site.unit.isBuilt()]).toEqual([1, false]);
});

it('holds food out to the hungry hero whose face is under the finger, and beside and behind him to the ground', () => {
  const board = new ShownBoard({
    page: 'undersea2',
    rows: ['.....', '.....', '..l..', 'f....'],
    legend: { l: 'sea2lisa_1', f: 'seastrawberry_4' },
  });
  const food = board.unitAt(0, 3);
  const hero = board.viewAt(2, 2);
  // Size and anchor are set by hand, so the points held below don't depend on the picture.
  hero.setContentSize(130, 260);
  hero.setAnchorPoint(0.5, 0.1);
  const hold = (beside: number, up: number) => {
    // Turns a point in the hero's picture into a touch on the screen, with `beside` counted from
    // the middle. Half the picture is 65 wide, so 70 lies 5 outside it, while a height of 230 is
    // still within the 260 and yet must not count as his.
    const location = hero.convertToWorldSpace({ x: hero.width / 2 + beside, y: up });
    food.onDragMove({ touch: { location } as never });
    return board.game.map.getUnit(food.dragX!, food.dragY!)?.code;
  };
  food.onDragStart();
  expect([hold(0, 170), hold(70, 170), hold(0, 230)]).toEqual(['sea2lisa', undefined, undefined]);
  food.onDragCancel();
});

it('lets a large gate take what is held over its picture, and a small forge only what is over its cell', () => {
  const board = new ShownBoard({
    page: 'dragonia',
    rows: ['......', '......', '..p...', '......', '......', 'cg...f'],
    legend: { p: 'drportal_0', f: 'drgiftgenerator_0', c: 'crystal_0', g: 'drgiftaxe_0' },
  });
  const holdOver = (x: number, y: number, taker: UnitView) => {
    // Gate and forge get the same size here, so a different answer can't come from the picture.
    // The point at 300 lies about 214 above the anchor, as 0.23 of 372 is about 86.
    taker.setContentSize(338, 372);
    taker.setAnchorPoint(0.5, 0.23);
    const unit = board.unitAt(x, y);
    const location = taker.convertToWorldSpace({ x: taker.width / 2, y: 300 });
    unit.onDragStart();
    unit.onDragMove({ touch: { location } as never });
    const under = board.game.map.getUnitWithHead(unit.dragX!, unit.dragY!);
    // The drag is taken back and given a second to settle, so the next call starts from the same
    // board.
    unit.onDragCancel();
    board.pass(1);
    return under === taker.unit;
  };
  expect([holdOver(0, 5, board.viewAt(2, 2)), holdOver(1, 5, board.viewAt(5, 5))]).toEqual([true, false]);
});

it('merges with what looks out above a large gate, and not with what the gate hides', () => {
  const board = new ShownBoard({
    page: 'dragonia',
    rows: ['......', '...cc.', '..p...', '......', '......', 'c.....'],
    legend: { p: 'drportal_0', c: 'crystal_0' },
  });
  const gate = board.viewAt(2, 2);
  const dragged = board.unitAt(0, 5);
  const behind = board.viewAt(3, 1);
  // The finger stays at the crystal's foot and the gate alone changes. Above its anchor a gate 150
  // high reaches about 115, one 372 high about 286, and just the second covers the crystal behind
  // it.
  const holdOver = (height: number) => {
    gate.setContentSize(338, height);
    gate.setAnchorPoint(0.5, 0.23);
    const location = behind.convertToWorldSpace({ x: behind.width / 2, y: behind.height * behind.anchorY });
    dragged.onDragStart();
    dragged.onDragMove({ touch: { location } as never });
    const under = board.game.map.getUnitWithHead(dragged.dragX!, dragged.dragY!);
    dragged.onDragCancel();
    board.pass(1);
    return under?.code;
  };
  expect([holdOver(150), holdOver(372)]).toEqual(['crystal', 'drportal']);
});

it('lets a gift fall into the forge on which it is dropped', () => {
  const board = new ShownBoard({
    page: 'dragonia',
    rows: ['f..', '...', '..g'],
    legend: { f: 'drgiftgenerator_0', g: 'drgiftaxe_0' },
  });
  const gift = board.viewAt(2, 2);
  const middle = board.view.getUnitCenterPos(0, 0);
  gift.unit.onDragStart();
  // handleDragMove() is told a cell, not a point, so the picture is put over the middle of the
  // forge separately.
  gift.setPosition(middle);
  gift.unit.handleDragMove(0, 0);
  gift.unit.onDragEnd();
  // Looks at every frame until the view has left its parent. Staying within 20 of the middle shows
  // that the gift goes down where it was dropped and doesn't fly back to its own cell first.
  while (gift.parent) {
    expect(getDistance(gift.getPosition(), middle)).toBeLessThan(20);
    board.pass(1 / 30);
  }
  expect(gift.unit.isOnBoard()).toBe(false);
});

it('shows an instant worker in one place at a time', () => {
  const skeletons = { unit_worker5: ['idle', 'jump', 'building', 'jump_back'] };
  const site = { code: 'wood', stage: 7, unbuilt: true, time: 10 * ONE_MINUTE };
  const board = new ShownBoard({ rows: ['w....', '..s..'], legend: { w: 'worker_4', s: site } }, skeletons);
  const worker = board.unitAt(0, 0);
  worker.findComponent('InstantWorker')!.buildInstantly(board.unitAt(2, 1).findComponent('Buildable')!);
  const view = worker.onGetView()!;
  const { spine } = view.getAnimation()!;
  // He is away at the site for these five seconds, so his picture at home must stay hidden even
  // when a new animation is set on it. Two seconds later he is back.
  for (let seconds = 0; seconds < 5; seconds++) {
    board.pass(1);
    // At rest he does one thing after another.
    view.getAnimation()!.setAnimation(0, 'idle');
    expect(spine.isDisplayed()).toBe(false);
  }
  board.pass(2);
  expect(spine.isDisplayed()).toBe(true);
});

it('lets the ship of a caravan sail in once, however late the player hears of it', () => {
  const board = new ShownBoard({ rows: ['.....', '.s...', '.....'], legend: { s: 'caravanship_0' } });
  const ship = board.unitAt(1, 1);
  const isSeen = () => board.viewAt(1, 1).visible;
  ship.onCustomSpawn();
  // This second call comes while the ship is still awaited: it is unseen after 0.5 seconds and
  // there after 1.5. The third call comes after the arrival and must not hide the ship again.
  ship.onCustomSpawn(1);
  board.pass(0.5);
  expect(isSeen()).toBe(false);
  board.pass(1);
  ship.onCustomSpawn(1);
  expect(isSeen()).toBe(true);
});

it('shows what a worker has left and what is in a tank as they are when their bars come back', () => {
  const board = new ShownBoard({
    page: 'undersea',
    rows: ['w..t..', '......'],
    legend: { w: { code: 'worker', stage: 4, limit: 50 * ONE_MINUTE }, t: { code: 'sealisa', stage: 1 } },
  });
  const units = [board.unitAt(0, 0), board.unitAt(3, 0)];
  const worker = units[0]!.findComponent('InstantWorker')!;
  const tank = units[1]!.findComponent('Tank')!;
  const bars = () =>
    units.map((unit) => {
      // A hidden bar gives false and a missing one undefined, so the expectation of false also
      // proves that the bar exists.
      const bar = unit.onGetView()!.children.find((child) => child instanceof ScaledProgressBar);
      return bar?.visible && Math.round((bar as ScaledProgressBar).getPercentage());
    });
  const work = (minutes: number) => {
    worker.limit = minutes * ONE_MINUTE;
    worker.onUpdateProgress();
  };
  // Clicks empty the tank, with a second for each to take effect.
  while (tank.amount > 0) {
    units[1]!.handleClick();
    board.pass(1);
  }
  work(60);
  // With 60 minutes the worker has lost nothing and the tank is empty; neither shows its bar.
  expect(bars()).toEqual([false, false]);
  tank.refill();
  work(20);
  board.pass(1);
  // The bars must come back with the present values, not those from when they were hidden: 20 of
  // 60 minutes are 33 percent, and the refilled tank is at 100.
  expect(bars()).toEqual([33, 100]);
});

it('lets a guest climb who is moved before he begins, and picked up on his way', () => {
  const board = new ShownBoard(
    { page: 'rapunzel2', rows: ['c....', '.....'], legend: { c: 'rpcentaur_1' } },
    { unit_rpcentaur2: ['animation', 'climb', 'fly', 'fall'] },
  );
  const guest = board.unitAt(0, 0);
  const done = vi.fn();
  guest.findComponent('Climbable')!.gotoNextStage(done, 1600);
  // The guest is moved after 0.9 seconds, before he begins, and again after another 0.9, on his
  // way. Neither move may end the climb early or lose it: he arrives once, at the last cell he was
  // put on.
  for (const x of [2, 4]) {
    board.pass(0.9);
    guest.onDragStart();
    guest.handleDragMove(x, 0);
    guest.onDragEnd();
  }
  expect(done).not.toHaveBeenCalled();
  board.pass(2);
  expect([listUnits(board.game), done.mock.calls.length]).toEqual([['4_0: rpcentaur_2'], 1]);
});

it('takes a ripe toy together with the bubble of what grew on it, which is handed out once', () => {
  const board = new ShownBoard({
    page: 'xmas',
    rows: ['l.t......', '.........', '.........'],
    legend: { l: 'xmlamberjack_0', t: 'xmtoy_4' },
  });
  const toy = board.unitAt(2, 0);
  const view = toy.onGetView()!;
  const grown = toy.prizes as UnitReference[];
  expect([grown.length > 0, view.getAdditionalView('prize') !== undefined]).toEqual([true, true]);
  const guest = board.unitAt(0, 0).findComponent('Customer')!;
  // A recipe that is ready, takes the toy and gives nothing, so what is on the board afterwards
  // can come from the toy's prizes alone.
  guest.recipe = { isReady: () => true, listTaken: () => [toy], listGoods: () => [] } as never;
  guest.exchange();
  // The bubble goes at once with the exchange, not when the toy's picture has left.
  expect(view.listAdditionalViews()).toEqual([]);
  board.pass(3);
  // A click on the view of the taken toy must not hand its prizes out again. What remains is the
  // guest and each prize once.
  view.handleClick();
  board.pass(1);
  expect(listUnits(board.game)).toHaveLength(1 + grown.length);
});

it('lays crystals at a shop, before the scripts of later are there and afterwards, and takes them away', async () => {
  const shop = { rows: ['s....', '.....'], legend: { s: 'fruitshop_0' } };
  const board = new ShownBoard(shop, { unit_fruitshop1: ['animation', 'salepass'] });
  const { unitsShop } = mirvane;
  const hasCrystals = vi.spyOn(unitsShop.getTab(shopTabs.UNITS_FRUIT), 'isCrystalsAvailable');
  hasCrystals.mockReturnValue(true);
  const unit = board.unitAt(0, 0);
  // Makes a further view of the same unit each time, so one view from before the late scripts can
  // be compared with one from after them.
  const show = () => board.stage.scene.addChild(View.create(unit));
  const play = (view: UnitView) => view.getAnimation()?.getCurrentAnimationName();
  const before = show();
  expect(play(before)).toBe('animation');
  await fetchLateScripts();
  const after = show();
  // The view made too early has to catch up by itself, and the new one shows the crystals from its
  // start.
  expect([play(before), play(after)]).toEqual(['salepass', 'salepass']);
  hasCrystals.mockReturnValue(false);
  // The changed answer reaches the view through this check, which puts the plain animation back.
  unit.findComponent('UnitsShopComponent')!.checkCrystals();
  expect(play(after)).toBe('animation');
});
