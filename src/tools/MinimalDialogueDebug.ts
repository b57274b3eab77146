/*
 * Draws frames on the running scene that show where a bubble could go, without moving the bubble
 * itself. open adds the node, ties its life to the dialogue and listens to the arrow keys; each
 * step goes through show, which chooses a candidate and draws everything anew by outline and fill.
 */
import { getRunningScene } from '../boot/base/runningScene.ts';
import { frame } from '../boot/resources/links.ts';
import { Color } from '../engine/Color.ts';
import { ColorLayer } from '../engine/ColorLayer.ts';
import { type Rect, rectIntersection } from '../engine/geometry.ts';
import { listenKeys } from '../engine/input/dispatcher.ts';
import { Node } from '../engine/Node.ts';
import type { Candidate, MinimalDialogue } from '../framework/ui/dialogues/MinimalDialogue.ts';
import { createScale9Sprite, Scale9Rect } from '../framework/ui/kit/sprites.ts';

const TARGET = new Color(60, 120, 255);
const CLEAR = new Color(0, 220, 60);
const COVERING = new Color(255, 0, 0);
const ZORDER = 1000;

/**
 * Draws what a bubble keeps clear of and the places that it could take. The right and left arrows go from one to the
 * next, beginning with the one that it has taken.
 */
export class MinimalDialogueDebug extends Node {
  private index: number;
  private drawing: Node | undefined;

  constructor(
    private readonly dialogue: MinimalDialogue,
    private readonly targets: readonly Rect[],
    private readonly candidates: readonly Candidate[],
    private readonly pick: Candidate,
  ) {
    super();
    // The pick must be one of the candidates itself, since indexOf compares objects and not their
    // contents.
    this.index = candidates.indexOf(pick);
  }

  /** It goes with its bubble. */
  open(): void {
    getRunningScene()!.addChild(this, ZORDER);
    this.dialogue.addCleaner(() => this.removeFromParent());
    listenKeys(this, {
      onPressed: (key) => {
        if (key === 'ArrowRight') this.show(this.index + 1);
        else if (key === 'ArrowLeft') this.show(this.index - 1);
      },
    });
    this.show(this.index);
  }

  private show(index: number): void {
    const { candidates, dialogue, pick, targets } = this;
    // Both ends wrap round. With five candidates, left of the first gives (-1 + 5) % 5 = 4, the
    // last; without the added length it would be -1.
    this.index = (index + candidates.length) % candidates.length;
    const { center, covered } = candidates[this.index]!;
    // The parts are listed for the place of pick, so they are shifted by the distance of the two
    // centres: a part at x 100 goes to 150 when pick's centre is at 300 and the candidate's at
    // 350.
    const parts = dialogue.listParts().map(({ x, y, width, height }) => ({
      ...{ x: x + center.x - pick.center.x, y: y + center.y - pick.center.y },
      ...{ width, height },
    }));
    this.drawing?.removeFromParent();
    this.drawing = this.addChild(new Node());
    for (const target of targets) this.outline(target, TARGET);
    for (const part of parts) {
      this.outline(part, covered > 0 ? COVERING : CLEAR);
      for (const target of targets) this.fill(rectIntersection(part, target));
    }
  }

  private outline({ x, y, width, height }: Rect, color: Color): void {
    const border = createScale9Sprite(frame('dev_resources', 'border'), Scale9Rect.TwoPixelXY);
    border.setAnchorPoint(0, 0);
    border.color = color;
    border.setContentSize(width, height);
    // The corner is given in world coordinates, the position in those of this node.
    this.drawing!.addChild(border).setPosition(this.convertToNodeSpace({ x, y }));
  }

  private fill({ x, y, width, height }: Rect): void {
    // Without a common area there is nothing to fill.
    if (width <= 0 || height <= 0) return;
    const layer = new ColorLayer(COVERING, 127);
    layer.setContentSize(width, height);
    this.drawing!.addChild(layer).setPosition(this.convertToNodeSpace({ x, y }));
  }
}
