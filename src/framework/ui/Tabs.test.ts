/*
 * Drives Tabs and Buttons with simulated taps and hand-stepped time, checking what the player
 * would see and which page hooks run. The clock, the services and the stage are built again before
 * each test. Bars and rows are added to the stage's scene first, then tapped or stepped, and the
 * order of the recorded calls is part of what is checked.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import '../../../test/styles.ts';
import { type TestClock, useTestClock } from '../../../test/clock.ts';
import { useServices } from '../../../test/services.ts';
import { makeStage, type Stage } from '../../../test/stage.ts';
import { touches } from '../../../test/touches.ts';
import { styles } from '../../boot/base/styles.ts';
import { BundleLoader } from '../../boot/resources/BundleLoader.ts';
import { onClick } from '../../engine/listeners.ts';
import { Node } from '../../engine/Node.ts';
import { mirvane } from '../../mirvane.ts';
import type { Audio } from '../core/Audio.ts';
import { Button } from './Button.ts';
import { Buttons } from './buttons/Buttons.ts';
import { type TabPage, type TabRecord, Tabs } from './Tabs.ts';
import { TooltipManager } from './views/TooltipManager.ts';

let stage: Stage;
let clock: TestClock;

beforeEach(() => {
  clock = useTestClock();
  const audio = { playSound: vi.fn() } as unknown as Audio;
  useServices('ravave', { bundleLoader: new BundleLoader(), audio });
  stage = makeStage({ width: 1000, height: 1334 });
});

it('makes a page when its tab is first selected, and shows one page at a time', () => {
  const calls: string[] = [];
  const record = (id: string, more: Partial<TabRecord> = {}): TabRecord => ({
    generator() {
      calls.push(`make ${id}`);
      return Object.assign(new Node(), {
        onSelectTab: () => calls.push(`select ${id}`),
        onClickTab: () => calls.push(`click ${id}`),
      }) as TabPage;
    },
    ...more,
  });
  const below = stage.scene.addChild(new Node());
  below.setContentSize(1000, 1334);
  const onTapBelow = vi.fn();
  onClick(below, onTapBelow);
  const tabs = Tabs.create({ b: record('b'), 7: record('7'), c: record('c', { disabled: true }) });
  tabs.setPosition(500, 600);
  stage.scene.addChild(tabs);
  // An object lists integer-like keys first, so '7' leads although it was written after 'b'.
  expect([...tabs.buttons.keys()]).toEqual(['7', 'b', 'c']);
  const tap = (id: string) => touches(stage).tap(tabs.buttons.get(id)!);
  // The first tap on b makes and selects its page, and the second only reports a click. The
  // disabled c adds no call. The last tap on b selects the kept page without making it again.
  for (const id of ['b', 'b', 'c', '7', 'b']) tap(id);
  expect(calls).toEqual(['make b', 'select b', 'click b', 'make 7', 'select 7', 'select b']);
  expect([...tabs.buttons.values()].map(({ record }) => record.content?.visible)).toEqual([
    false,
    true,
    undefined,
  ]);
  // This includes the tap on the disabled c, which must not fall through to the node below.
  expect(onTapBelow).not.toHaveBeenCalled();
  // A tab that is not there changes nothing.
  tabs.activateTab('unknown');
  expect([tabs.selectedId, tabs.activeTab?.visible]).toEqual(['b', true]);
});

it('shows the tooltip of a tab, whether it can be selected or not', () => {
  const tooltipManager = new TooltipManager();
  mirvane.tooltipManager = tooltipManager;
  const tooltip = { text: 'Later', position: styles.UI.Tooltip.LOCATION.above };
  const tabs = stage.scene.addChild(Tabs.create({ a: { tooltip }, b: { tooltip, disabled: true } }));
  tabs.setPosition(500, 600);
  // Tab a can be selected and b is disabled, so both paths of the touch are covered.
  for (const button of tabs.buttons.values()) {
    touches(stage).tap(button);
    clock.advance(0);
    expect(tooltipManager.active?.target).toBe(button);
  }
  expect(tabs.selectedId).toBe('a');
});

it('spreads the buttons of a row over the width of its parent, and closes the gap of one that leaves', () => {
  const window = stage.scene.addChild(new Node());
  window.setContentSize(1000, 400);
  const list = [0, 1, 2].map(() => Button.create({ width: 200, height: 100, onClicked() {} }));
  const row = window.addChild(Buttons.create(list));
  // A step of 330 is a width of 200 and a gap of 130. Three buttons and two gaps take 860 of the
  // parent's 1000.
  expect(list.map(({ x }) => x - list[0]!.x)).toEqual([0, 330, 660]);

  // Measured in world coordinates, because the row itself may move while the gap closes.
  const middle = () => row.convertToWorldSpace({ x: (list[1]!.x + list[2]!.x) / 2, y: 0 }).x;
  const before = row.convertToWorldSpace({ x: (list[0]!.x + list[2]!.x) / 2, y: 0 }).x;
  Buttons.remove(list[0]!);
  stage.frame(0.1, 8);
  // A precision of 0 accepts a difference below half a unit.
  expect(middle()).toBeCloseTo(before, 0);
  Buttons.remove(list[1]!);
  stage.frame(0.1, 8);
  Buttons.remove(list[2]!);
  stage.frame(0.1, 8);
  // The last button stays a child of the row even after its removal was asked for.
  expect(row.children).toEqual([list[2]]);
});
