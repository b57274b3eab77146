/*
 * Tests the info panel on a small board: taps that open and close it, its return into sight after
 * a resize, the texts of its buttons, and the paid speed-up. The helpers put four units on the
 * board, tap them and read the buttons, while board.pass moves the time on so that squeezes and
 * delayed calls can run. InfoView keeps the open and the squeezed unit in static fields, so these
 * are cleared after each test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { ShownBoard } from '../../../../test/boardView.ts';
import type { Node } from '../../../engine/Node.ts';
import { ONE_MINUTE } from '../../../engine/util/intervals.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { TextWithIcon } from '../../../framework/ui/TextWithIcon.ts';
import { mirvane } from '../../../mirvane.ts';
import type { InfoButtons } from '../../components/UnitInfo.ts';
import { InfoView } from './InfoView.ts';

afterEach(() => {
  // Without a unit this forgets both the open panel and a squeeze still under way. A squeezed unit
  // left over would make the next test's taps do nothing.
  InfoView.Clear();
  vi.unstubAllGlobals();
});

/**
 * In the row below the units stand at x 0, 2, 4 and 6, with a plain cell between neighbours.
 */
const legend = { s: { code: 'wood', stage: 3, unbuilt: true }, w: 'wheat_1', c: 'coins_3', f: 'wheat_3' };

function open() {
  const board = new ShownBoard({ rows: ['s.w.c.f'], legend });
  // Gives the x of the units whose panel is open, so an empty list means none of these three. The
  // plant at 6 is not looked at.
  const isOpen = () => [0, 2, 4].filter((x) => InfoView.IsDisplayedFor(board.unitAt(x, 0)));
  const tap = (x: number) => board.viewAt(x, 0).handleClick();
  return { board, isOpen, tap };
}

function listButtons(panel: Node): Button[] {
  const buttons: Button[] = [];
  panel.performRecursive((node) => {
    if (node instanceof Button) buttons.push(node);
  });
  // The walk meets the lowest button first, so the list is turned round to read from top to
  // bottom.
  return buttons.reverse();
}

/**
 * A label with an icon is held in content, a plain one in text.
 */
const textOf = ({ content, text }: Button) =>
  content instanceof TextWithIcon ? content.getString() : text!.getString();

it('opens over the unit that was tapped, and over one at a time', () => {
  const { board, isOpen, tap } = open();
  tap(0);
  // Ignored, because the first unit is still being squeezed. That is why 0 opens afterwards and
  // not 2.
  tap(2);
  expect(isOpen()).toEqual([]);
  board.pass(0.3);
  expect(isOpen()).toEqual([0]);
  // The panel of another unit closes at once, but the new one opens only after the squeeze. A tap
  // on the unit whose panel is open closes it after the squeeze as well.
  tap(2);
  expect(isOpen()).toEqual([]);
  board.pass(0.3);
  expect(isOpen()).toEqual([2]);
  tap(2);
  board.pass(0.3);
  expect(isOpen()).toEqual([]);

  // A unit that goes while it is squeezed does not keep the others from opening.
  tap(2);
  // The squeeze of a removed unit may never finish, so its removal has to release the lock.
  // Otherwise the tap on 0 would return early.
  board.unitAt(2, 0).onRemove();
  board.unitAt(2, 0).remove(true);
  tap(0);
  board.pass(0.3);
  expect(InfoView.IsDisplayedFor(board.unitAt(0, 0))).toBe(true);
});

it('comes into sight again when the screen changes its size', () => {
  const { board, tap } = open();
  const shown: Node[] = [];
  tap(0);
  // Lets the panel finish opening before the calls are recorded, so that its first coming into
  // sight is not counted.
  board.pass(1);
  board.game.makeNodeVisible = (node) => shown.push(node);
  mirvane.eventBus.trigger('changeSceneSize');
  // The panel waits for the next tick, so nothing has happened yet in the same moment.
  expect(shown).toEqual([]);
  board.pass(0.1);
  expect(shown.map((node) => node instanceof InfoView && node.unit)).toEqual([board.unitAt(0, 0)]);
});

it('writes on its buttons what they do and cost', () => {
  const { board } = open();
  const unit = board.unitAt(4, 0);
  const action = () => {};
  mirvane.lives.setAmount(3);
  const speedup = { unit, action, duration: 20 * ONE_MINUTE };
  // The first row names locate before build, yet Find is expected last: the order comes from the
  // makers and not from the object given.
  const rows: [InfoButtons, string][] = [
    [
      { locate: { action }, build: action, instant: action },
      'InfoView.button.build-- InfoView.button.instant^^ Find',
    ],
    [{ energy: { action, energy: 0 } }, 'InfoView.button.energy--'],
    [{ energy: { action, energy: 5 }, sell: { unit } }, '%%5 Sell'],
    [{ speedup }, '$$14>>'],
    [{ speedup: { ...speedup, price: 99 } }, '$$99>>'],
    [{ speedup: { ...speedup, duration: 30_000 } }, 'UseGoldButton.free>>'],
    [{ wands: { action, wands: 2, label: 'x' }, extraWands: { action, wands: 4, label: 'y' } }, '++2 ++4'],
    [{ valuable: { action, unit }, feed: action }, `@@${unit.getData().value} InfoView.button.feed<<`],
  ];
  // The panel is created directly and never put on the board, since just its texts matter here.
  for (const [buttons, texts] of rows) {
    const panel = InfoView.create({ title: unit, buttons }, unit);
    expect(listButtons(panel).map(textOf).join(' ')).toBe(texts);
  }
});

/** A ripening plant that can be made ready for gold. */
function offerSpeedUp(duration: number) {
  const { board } = open();
  const unit = board.unitAt(6, 0);
  const action = vi.fn();
  unit.getInfo = () => ({ countdown: duration, buttons: { speedup: { unit, action, duration } } });
  InfoView.DisplayInfo(unit);
  board.pass(0.5);
  // The button is looked up at each press, so this works only while the panel is open.
  const press = () => listButtons(board.viewAt(6, 0).getAdditionalView('info')!)[0]!.action();
  return { board, action, press, isOpen: () => InfoView.IsDisplayedFor(unit) };
}

it('does what was paid for in the same moment, and once', () => {
  const { board, action, press, isOpen } = offerSpeedUp(ONE_MINUTE);
  mirvane.user.onCantTakeGold = () => {};
  mirvane.user.gold = 0;
  press();
  // Without gold the press neither acts nor uses up the panel's one choice, so the second press
  // can still succeed. One minute costs 1 gold, which leaves 4 of 5.
  expect([action.mock.calls.length, isOpen()]).toEqual([0, true]);
  mirvane.user.gold = 5;
  press();
  expect([action.mock.calls.length, mirvane.user.gold, isOpen()]).toEqual([1, 4, false]);
  board.pass(1);
  expect(action).toHaveBeenCalledOnce();
});

it('keeps its word also when the window that asks for it has closed it', () => {
  const confirm = vi.fn<typeof mirvane.openConfirmSpeedUpWindow>();
  const { board, action, press, isOpen } = offerSpeedUp(20 * ONE_MINUTE);
  mirvane.openConfirmSpeedUpWindow = confirm;
  press();
  const { timeLeft, callback } = confirm.mock.calls[0]![0];
  // Half a second has passed since the panel was opened, hence the rounding.
  expect(Math.round(timeLeft / ONE_MINUTE)).toBe(20);
  // Any window that opens closes the panel. The callback must still work after that, and a second
  // call must change nothing.
  mirvane.windows.trigger('openWindow');
  board.pass(1);
  expect([isOpen(), action.mock.calls.length]).toEqual([false, 0]);
  callback();
  callback();
  expect(action).toHaveBeenCalledOnce();
});
