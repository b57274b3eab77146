import { styles } from '../boot/base/styles.ts';

/** A skeleton that moves while the game loads. Names of animations are given by language. */
export interface LoadingAnimation {
  json: string;
  name?: Partial<Record<'start' | 'idle' | 'finish', Record<string, string>>>;
  onBg?: boolean;
  zOrder?: number;
  pos?: { x: number; y: number };
  /** The scene's width that it was drawn for. */
  width?: number;
}

const table = () => ({
  bar: { y: 70, scale9: { width: 400, wideWidth: undefined as number | undefined } },
  message: { y: 60 },
  animations: [] as LoadingAnimation[],
  /** The picture is repeated over the window instead of covering it. */
  pattern: false,
});

declare module '../boot/base/styles.ts' {
  interface Styles {
    LoadingScene: ReturnType<typeof table>;
  }
}

export function installLoadingStyles(): void {
  styles.LoadingScene = table();
}
