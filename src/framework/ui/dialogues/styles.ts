import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';

/** The fingertip within its picture, and how far above its goal the hand comes and goes. */
const fingerView = { anchorX: 0.1, anchorY: 0.9, dx: 0, dy: 0, offsetY: 5 };

const minimalDialogue = {
  /** Air around what the bubble keeps clear of. */
  targetOffset: 30,
  targetOffsetMobile: 10,
  maxWidth: 1000,
  /** Towards the edges of the screen. */
  padding: { x: 10, y: 10 },
  person: { width: 240, height: 240, margin: 0 },
  text: {
    maxHeight: 450,
    /** Without a person. */
    maxHeightSmall: 350,
    padding: { top: 20, bottom: 20, left: 30, right: 30 },
  },
  positions: { top: { y: 100 }, topLower: { y: 200 }, bottom: { y: 20 } },
};

const dialogueView = {
  height: 280,
  widthPadding: 0,
  offsetY: 20,
  /** Where it comes from below the screen, and how far it swings beyond its place. */
  showUp: { y: 100, offset: 75 },
  button: { width: 160, height: 60, offset: { x: 30, y: 30 } },
  text: { arrow: { y: 23 }, padding: { fromWallX: 30, x: 30, y: 30 }, optimization: { width: 1000 } },
  /** From the sides, and between the two. */
  persons: { x: 150, padding: 100 },
  Window: { windowShowUpAnimation: false as const },
};

const dialoguePersonTitleView = {
  image: frame('dialogues', 'dialogue_name'),
  offsetX: 0,
  y: 0,
  text: { padding: { x: 16, y: 0 }, offset: { y: -3 } },
};

declare module '../../../boot/base/styles.ts' {
  interface Styles {
    FingerView: typeof fingerView;
    MinimalDialogue: typeof minimalDialogue;
    DialogueView: typeof dialogueView;
    DialoguePersonTitleView: typeof dialoguePersonTitleView;
  }
}

export function installDialogueStyles(): void {
  styles.FingerView = fingerView;
  styles.MinimalDialogue = minimalDialogue;
  styles.DialogueView = dialogueView;
  styles.DialoguePersonTitleView = dialoguePersonTitleView;
}
