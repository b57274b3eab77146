import { styles } from '../../boot/base/styles.ts';

/** Beside the middle of a unit, and how far it jumps away from it. */
const mergeAdviceView = {
  straightArrow: { rotation: 0, offsetX: -5, offsetY: 120, deltaX: 0, deltaY: 40 },
  /** Leaves room for what hangs above the unit. */
  skewArrow: { rotation: -60, offsetX: -110, offsetY: 70, deltaX: 50, deltaY: 29 },
};

/** Between the words and pictures of a line. */
const mergeTutorialView = { margin: 10 };

declare module '../../boot/base/styles.ts' {
  interface Styles {
    MergeAdviceView: typeof mergeAdviceView;
    MergeTutorialView: typeof mergeTutorialView;
  }
}

export function installLessonStyles(): void {
  styles.MergeAdviceView = mergeAdviceView;
  styles.MergeTutorialView = mergeTutorialView;
}
