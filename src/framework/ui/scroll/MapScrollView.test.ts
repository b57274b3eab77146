/*
 * Drives a 2000-unit map in a 1000-unit window through drags, a glide, disabled controls and
 * zooming, all in one test. The parts build on each other: each starts from the scroll position
 * and zoom that the one before has left.
 */
import { expect, it, vi } from 'vitest';
import { useTestClock } from '../../../../test/clock.ts';
import { useServices } from '../../../../test/services.ts';
import { makeStage } from '../../../../test/stage.ts';
import { touches } from '../../../../test/touches.ts';
import '../../../../test/styles.ts';
import { Node } from '../../../engine/Node.ts';
import type { Mirvane } from '../../../mirvane.ts';
import { MapScrollView } from './MapScrollView.ts';

it('drags and zooms a map that always covers the window', () => {
  const clock = useTestClock();
  const isControlEnabled = vi.fn(() => true);
  useServices('ravave', { meta: { isControlEnabled } as unknown as Mirvane['meta'] });
  const stage = makeStage({ width: 1000, height: 1000 });
  const map = MapScrollView.create();
  map.setContainerSize({ width: 2000, height: 2000 });
  const far = map.container.addChild(new Node());
  far.setContentSize(100, 100);
  far.setPosition(1800, 1800);
  stage.scene.addChild(map);
  map.setZoom(1);
  map.setContainerPosition({ x: -100, y: -100 }, true);
  expect(far.visible).toBe(false);

  const finger = touches(stage);
  const swipe = (step: number) => {
    finger.down(500, 500);
    for (let i = 1; i <= 3; i++) {
      clock.advance(16);
      finger.move(500 + i * step, 500);
    }
    clock.advance(16);
    finger.up(500 + 3 * step, 500);
  };
  // From -100 the first step of 60 leads to -40, the second is cut to 40 and the third to 0, so
  // the map stops at its edge.
  swipe(60);
  expect(map.getContainerPosition()).toEqual({ x: 0, y: -100 });
  swipe(-100);
  expect(map.container.x).toBe(-300);
  // The drag covered 300 units in 64 ms, which is enough speed to glide to the far edge at 1000 -
  // 2000 = -1000.
  for (let i = 0; i < 300; i++) stage.frame();
  expect(map.container.x).toBe(-1000);

  isControlEnabled.mockReturnValue(false);
  swipe(100);
  expect(map.container.x).toBe(-1000);

  map.zoomTo({ zoom: 0.1, timeout: 500 });
  stage.frame(0.1, 8);
  // A zoom of 0.1 is raised to 1000 / 2000 = 0.5, where the view is as wide as the map and 0 is
  // the one position left.
  expect([map.zoom, map.width, map.getContainerPosition()]).toEqual([0.5, 2000, { x: 0, y: 0 }]);
  map.setZoom(5);
  expect(map.zoom).toBe(1.1);
});
