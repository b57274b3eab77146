/*
 * Checks which buttons a player is offered, what each asks of the portal, and that two taps let
 * him in just once. The social object is a small fake whose connect records its calls. Nodes are
 * found by walking the whole tree, so the tests do not depend on how the layouts are nested.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useServices } from '../../../../test/services.ts';
import { makeStage } from '../../../../test/stage.ts';
import type { Node } from '../../../engine/Node.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { LabelTTF } from '../../../framework/ui/text/LabelTTF.ts';
import { mirvane } from '../../../mirvane.ts';
import { AutoLoginScreen } from './AutoLoginScreen.ts';
import type { SPMobageSocial } from './SPMobageSocial.ts';
import { SpPlatformButtons } from './SpPlatformButtons.ts';

beforeEach(() => void useServices('sp_mbga'));

function listAll(node: Node): Node[] {
  return [node, ...node.children.flatMap(listAll)];
}

/**
 * Presses each button once, so asked holds the options of every button in the order of the tree.
 */
function show(platformLogin: boolean, width: number) {
  const connect = vi.fn();
  const social = { clientData: { platformLogin }, connect } as unknown as SPMobageSocial;
  const nodes = listAll(SpPlatformButtons.create(social, width, () => {}));
  const buttons = nodes.filter((node) => node instanceof Button);
  for (const button of buttons) button.settings.onClicked();
  return {
    texts: nodes.flatMap((node) => (node instanceof LabelTTF ? node.getString() : [])),
    widths: buttons.map((button) => button.width),
    asked: connect.mock.calls.map(([options]) => options),
  };
}

it('offers the ways into the account at the portal that there are for the player', () => {
  const easy = { easyRegistration: true, requestType: 'window' };
  const { texts, widths, asked } = show(false, 400);
  expect(texts).toEqual(expect.arrayContaining(['モバゲーIDで始める', '新規かんたん会員で始める']));
  // A scene of 400 is narrower than the limit of 600, so the buttons take its full width; at 900
  // below they stop at 600.
  expect([widths, asked]).toEqual([
    [400, 400],
    [{}, easy],
  ]);
  expect(show(true, 900)).toMatchObject({ widths: [600], asked: [{}] });

  // This name is on the list of games without easy registration, so the old form appears: one
  // button and a line of text, with no link.
  mirvane.config.name = 'sornel';
  expect(show(true, 900).texts).toEqual([
    'インストール',
    'ゲームをスタートするにはゲームをインストールしてください。',
  ]);
});

it('lets whoever taps twice in once, and leaves what the game shows him by then', () => {
  const { scene } = makeStage({ width: 750 });
  let eventNodes: readonly Node[] = [];
  mirvane.meta = {
    eventNodes,
    setEventNodes: (nodes: typeof eventNodes) => {
      eventNodes = nodes;
    },
  } as typeof mirvane.meta;
  const connected: (() => void)[] = [];
  // Keeps the answers back, so that the test chooses when each arrives.
  const connect = (_options: object, onConnected: () => void) => void connected.push(onConnected);
  const onDone = vi.fn();
  new AutoLoginScreen({ clientData: {}, connect } as unknown as SPMobageSocial, onDone).open();
  const [button] = listAll(scene).filter((node) => node instanceof Button);
  for (const _ of [1, 2]) button!.settings.onClicked();
  connected[0]!();
  // Stands for what the game lets the player press after the first answer. The second answer must
  // not put the earlier nodes back over it.
  const lesson = [scene];
  mirvane.meta.setEventNodes(lesson);
  connected[1]!();
  expect(eventNodes).toBe(lesson);
  expect(onDone).toHaveBeenCalledOnce();
});
