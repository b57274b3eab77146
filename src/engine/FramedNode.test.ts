/*
 * Tests how a node comes by its frame: a link goes through the resolver with the bundles around
 * the node, and a picture that is not found changes nothing. Each test starts with two frames cut
 * from one atlas and a resolver put in for the links; the real one is put back afterwards.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { type TestClock, useTestClock } from '../../test/clock.ts';
import { makeStage, type Stage } from '../../test/stage.ts';
import { SpriteFrame, spriteFrames } from './frames.ts';
import { engineHooks } from './hooks.ts';
import { NineSlice } from './NineSlice.ts';
import { Node } from './Node.ts';
import { Sprite } from './Sprite.ts';
import { textures } from './textures.ts';

const { resolveImage } = engineHooks;
let clock: TestClock;
let stage: Stage;

/** Two bundles carry the same button at different sizes; the first loaded one wins without a preference. */
beforeEach(() => {
  clock = useTestClock();
  stage = makeStage();
  const atlas = textures.add('atlas', null, { width: 64, height: 64 });
  for (const [bundle, width] of [
    ['game', 10],
    ['shop', 20],
  ] as const)
    spriteFrames.add(new SpriteFrame(`${bundle}-button`, atlas, { x: 0, y: 0, width, height: 10 }));
  engineHooks.resolveImage = (reference, bundles) => {
    if (!reference.startsWith('@')) return reference;
    return reference === '@button' ? `#${bundles?.[0] ?? 'game'}-button` : undefined;
  };
});

afterEach(() => {
  engineHooks.resolveImage = resolveImage;
});

it.each([Sprite, NineSlice])('shows the copy of the bundles around it once on stage', (Kind) => {
  const shop = stage.scene.addChild(new Node());
  shop.bundles = ['shop'];
  const sprite = new Kind('@button');
  expect(sprite.getSpriteFrame()?.name).toBe('game-button');
  shop.addChild(sprite);
  expect(sprite.getSpriteFrame()?.name).toBe('shop-button');
  // The frame carries its link to the next node, since getSpriteFrame writes it there.
  expect(new Kind(sprite.getSpriteFrame()).virtualFrameName).toBe('@button');
});

it('keeps its picture when a frame is missing, and reports an empty name', () => {
  const sprite = new Sprite('#game-button');
  sprite.setSpriteFrame('@nothing');
  sprite.setSpriteFrame('nothing');
  expect([sprite.getSpriteFrame()?.name, sprite.width]).toEqual(['game-button', 10]);
  expect(new Sprite('@nothing').getSpriteFrame()).toBeNull();
  new Sprite();
  new Sprite(null);
  // This would throw if a left out picture or null were reported like the empty name below.
  clock.advance(0);
  new Sprite('');
  expect(() => clock.advance(0)).toThrow(/broken frame: /);
});
