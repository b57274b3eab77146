/*
 * Checks that a hidden child gets no view until it is shown, and that its view then lands between
 * those of its siblings. A bare object can stand for the renderer because the painter's
 * constructor only stores it.
 */
import type { WebGLRenderer } from 'pixi.js';
import { afterEach, expect, it, vi } from 'vitest';
import { makeStage } from '../../../test/stage.ts';
import { Node } from '../Node.ts';
import { sortChangedNodes, stage } from '../stage.ts';
import { PixiPainter } from './PixiPainter.ts';

// The renderer asks for the browser as it loads.
vi.hoisted(() => vi.stubGlobal('navigator', { userAgent: 'Firefox' }));

afterEach(() => {
  stage.painter = null;
});

it('draws a hidden branch only once it is shown, and then in its place', () => {
  const { scene } = makeStage();
  const painter = new PixiPainter({} as WebGLRenderer<HTMLCanvasElement>);
  stage.painter = painter;
  const layer = scene.addChild(new Node());
  const [first, second, third] = [new Node(), new Node(), new Node()].map((node) => layer.addChild(node));
  const leaf = second!.addChild(new Node());
  second!.visible = false;
  painter.showScene(scene);
  // The order is put right only when changed nodes are sorted, so that comes before the list is
  // read.
  const drawn = () => {
    sortChangedNodes();
    return layer.view!.children;
  };
  expect([drawn(), leaf.view]).toEqual([[first!.view, third!.view], null]);
  const last = new Node();
  last.visible = false;
  layer.addChild(last);
  expect(drawn()).toHaveLength(2);
  second!.visible = true;
  last.visible = true;
  expect(drawn()).toEqual([first!.view, second!.view, third!.view, last.view]);
  expect(leaf.view?.parent).toBe(second!.view);
  // Hiding a node keeps the view it already has, so four remain.
  second!.visible = false;
  expect(drawn()).toHaveLength(4);
});
