/*
 * Adds the game scene's sound to the shared styles and to their type.
 */
import { styles } from '../../boot/base/styles.ts';
import { url } from '../../boot/resources/links.ts';
import type { AudioStyles } from '../../framework/ui/windows/FixedWidthScene.ts';

/**
 * A function, so that the address is worked out at installation and not on import.
 */
const table = () => ({ sound: { res: url('game', 'background_music_game'), delay: 1 } as AudioStyles });

declare module '../../boot/base/styles.ts' {
  interface Styles {
    GameScene: ReturnType<typeof table>;
  }
}

export function installGameSceneStyles(): void {
  styles.GameScene = table();
}
