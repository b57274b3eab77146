/*
 * Holds the table of control buttons: for each its pictures, the condition under which a scene
 * shows it, and what a click does. The conditions read the present scene, configuration and user
 * when they are called, so the answers may differ from scene to scene. The order of the table is
 * the order on the screen.
 */
import { getRunningScene } from '../../../boot/base/runningScene.ts';
import { Environment } from '../../../boot/Environment.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { frame } from '../../../boot/resources/links.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import type { ButtonType } from '../../../framework/ui/Button.ts';
import { mirvane } from '../../../mirvane.ts';

/**
 * Imported dynamically, so the settings window is not loaded together with this table.
 */
const settings = late(() => import('../windows/SettingsWindow.ts'));

export const openSettings: Opener = () => settings(({ SettingsWindow }) => new SettingsWindow().open());

/**
 * A button without hasNews gets no listener and is never marked.
 */
export interface ControlButton {
  name: string;
  icon: string;
  type: ButtonType;
  isAvailable(): boolean;
  onClicked(): void;
  /** Bears a mark meanwhile. */
  hasNews?(): boolean;
}

const usual: ButtonType = {
  button_png: frame('controlbuttons', 'control_button_png'),
  button_on_png: frame('controlbuttons', 'control_button_on_png'),
};
/** In these games nobody leaves a level this way. */
const WITHOUT_BACK = ['brastow', 'quendal', 'orbelin'];
const isOn = (...scenes: string[]) => mirvane.environment.hasScene(scenes);

/** The buttons at the upper right, from left to right. */
export const controlButtons: readonly ControlButton[] = [
  {
    name: 'back',
    icon: frame('controlbuttons', 'back_icon_png'),
    type: {
      button_png: frame('controlbuttons', 'back_button_png'),
      button_on_png: frame('controlbuttons', 'back_button_on_png'),
    },
    // Three conditions must hold together. In the game scene of brastow the second one fails, so
    // there is no way back even if the scene has a preview. Elsewhere a preview is enough by
    // itself, and without one the user must have reached the level, which differs for merge games.
    isAvailable: () =>
      !isOn(Environment.SCENE_MAIN, Environment.SCENE_CHAT) &&
      !(isOn(Environment.SCENE_GAME) && WITHOUT_BACK.includes(mirvane.config.name)) &&
      (mirvane.environment.isSceneWithPreview() ||
        mirvane.user.checkAvailable({ level: mirvane.config.type === 'merge' ? 1 : 0.07 })),
    // Does nothing while no scene runs, or when the running one has no closeAction.
    onClicked: () => getRunningScene()?.closeAction?.(),
  },
  {
    name: 'fullscreen',
    icon: frame('controlbuttons', 'fullscreen_icon_png'),
    type: usual,
    // The platform has the last word, after the configuration and the scene have allowed it.
    isAvailable: () =>
      !mirvane.config.wysiwygMode &&
      !isOn(Environment.SCENE_CHAT, Environment.SCENE_MINE, Environment.SCENE_SLOT_MACHINE) &&
      mirvane.platform.isFullscreenAvailable(),
    onClicked: () => mirvane.platform.toggleFullScreen(),
  },
  {
    name: 'menu',
    icon: frame('controlbuttons', 'menu_icon_png'),
    type: usual,
    isAvailable: () => !isOn(Environment.SCENE_EDITOR, Environment.SCENE_CHAT, Environment.SCENE_MINE),
    // Goes through meta, which opens the settings only if it is free; done is handed on to
    // openWindow.
    onClicked: () => {
      const { meta } = mirvane;
      meta.displayIfFree({
        focus: 'SettingsWindowFromMenu',
        action: (done) => meta.openWindow(done, openSettings),
      });
    },
    /** Nobody is called away from a level. */
    hasNews: () =>
      Boolean(mirvane.chat?.hasUnread) && !(mirvane.config.type !== 'merge' && getRunningScene()?.isGame),
  },
];
