import { setupDesignResolution } from '../../boot/base/resolution.ts';
import { type AnyScene, getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { mark } from '../../boot/mark.ts';
import { system } from '../../boot/native/system.ts';
import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import { actionManager } from '../../engine/actions/ActionManager.ts';
import { director } from '../../engine/Director.ts';
import { inputDispatcher } from '../../engine/input/dispatcher.ts';
import type { Node } from '../../engine/Node.ts';
import type { Scene } from '../../engine/Scene.ts';
import { finish, type Pieces } from '../../engine/util/pieces.ts';
import { mirvane } from '../../mirvane.ts';
import { Spine } from '../ui/views/Spine.ts';
import { FixedWidthScene } from '../ui/windows/FixedWidthScene.ts';
import { TransitionAnimation } from './TransitionAnimation.ts';

const WIDE_SCENE_WIDTH = 5000;

/** Replaces one scene by another behind the curtains. */
export class Scenes {
  transition: TransitionAnimation | undefined;
  /** The width that scenes may have, while one is shown that may have more. */
  sceneMaxWidthToRestore: number | undefined;
  /** Scenes that are about to be shown. One whose change was interrupted is left here until the next one. */
  private readonly prepared = new Set<AnyScene>();
  private waiting: { close(): void } | undefined;
  /** Ends the game that runs in the scene; set by whoever knows it. */
  stopGame: () => void = () => {};

  /** One flow has to hold the focus: the change ends with it. */
  replaceScene(scene: AnyScene, done: () => void = () => {}): void {
    const { meta, menuBar, sideBar, notification, flags } = mirvane;
    const old = getRunningScene();
    if (!meta.isFocused())
      meta.debugMessage(`Trying to replace scene without user focus! ${scene.constructor.name}`);
    // Behind closed curtains nobody could go on.
    meta.onFlowFailed = () => loadingHooks.openRestartWindow();
    this.waiting?.close();
    this.stopGame();
    menuBar.stopItems();
    sideBar.clearListeners();
    if (old) old.onChangeSize = undefined;
    notification?.clear?.();
    this.adjustWidth(scene, old);
    FixedWidthScene.canDistractChangeSize = false;
    this.reset();
    if (old && !flags.noTransitionAnimation) {
      this.transition = TransitionAnimation.create();
      old.addChild(this.transition);
    }

    let finishAhead = () => {};
    meta.compound(done, [
      (next) => {
        mirvane.aims.clear();
        if (old) makeInert(old);
        next();
      },
      (next) => {
        this.waiting = loadingHooks.openWaitWindow();
        const goOn = () => {
          this.waiting?.close();
          this.waiting = undefined;
          next();
        };
        this.prepared.add(scene);
        if (scene.prepareLoad) scene.prepareLoad(goOn);
        else goOn();
      },
      (next) => {
        mark('preparation');
        // The first scene's files come while the curtains close; later ones wait until the old scene has made room.
        if (!old?.unload && scene.bundles)
          mirvane.bundleLoader.cacheBundles(scene.bundles, { waitNoSounds: true });
        if (canSkipCurtains(old, scene)) this.reset();
        if (!this.transition) return next();
        if (scene.makeAhead) finishAhead = workWithFrames(scene.makeAhead());
        this.transition.closeCurtains(next);
        old?.onTransitionAnimationDidStart?.();
      },
      (next) => {
        mark('curtains');
        finishAhead();
        const { transition } = this;
        if (transition) {
          transition.removeFromParent(false);
          scene.addChild(transition);
        }
        director.runSceneNow(scene);
        this.releaseInterrupted(scene);
        next();
      },
      (next) => {
        old?.unload?.(scene);
        old?.removeAllChildren();
        next();
      },
      (next) => (scene.load ? scene.load(next) : next()),
      (next) => {
        scene.onSceneLoaded?.();
        mark('scene');
        mirvane.lateBundles.open();
        next();
      },
      (next) => (this.transition ? this.transition.openCurtains(next) : next()),
      (next) => {
        this.reset();
        meta.onFlowFailed = undefined;
        next();
      },
      (next) => {
        applyMissedChanges();
        next();
      },
    ]);
  }

  /** Only now: the scene that came instead may have the same level. */
  private releaseInterrupted(shown: AnyScene): void {
    this.prepared.delete(shown);
    for (const scene of this.prepared) scene.level?.unload();
    this.prepared.clear();
  }

  /** The layer for flying pictures that belongs to the node: its window's, else the scene's. */
  getMovingNode(node?: Node | null): Node | undefined {
    for (let each = node as (Node & { movingNode?: Node }) | null | undefined; each; each = each.parent)
      if (each.movingNode) return each.movingNode;
    const scene = getRunningScene();
    return mirvane.config.wysiwygMode ? (scene ?? undefined) : scene?.movingNode;
  }

  /** Takes away curtains that a change left behind. */
  reset(): void {
    this.transition?.removeFromParent();
    this.transition = undefined;
  }

  /** Shows what the server knew better. */
  sceneRefresh(): void {
    const { episodes, flags, mainObjects, user, windows } = mirvane;
    flags.reset();
    episodes.reset();
    mainObjects?.hose?.reset?.(user.episode);
    windows?.reset();
    this.reset();
    mirvane.meta.stopRumble();
    mirvane.meta.distract({ focus: 'sceneRefresh', action: gotoMainScene });
  }

  /** Opens the running scene anew; a key of the developers. */
  refreshScene(): void {
    const flow = { focus: 'sceneRefresh', action: reopenScene };
    mirvane.meta.displayNow(flow);
  }

  private adjustWidth(scene: AnyScene, old: AnyScene | null): void {
    const saved = this.sceneMaxWidthToRestore;
    if (scene.isWide && saved === undefined) {
      this.sceneMaxWidthToRestore = styles.SCENE_MAX_WIDTH;
      setupDesignResolution({ sceneMaxWidthOverride: WIDE_SCENE_WIDTH });
    } else if (!scene.isWide && saved !== undefined) {
      this.sceneMaxWidthToRestore = undefined;
      setupDesignResolution({ sceneMaxWidthOverride: saved });
      if (old?.scene) {
        old.scene.resizeScale = 1;
        old.scene.setContentSize(old.width, old.scene.height);
      }
    }
  }
}

export function gotoMainScene(done: () => void): void {
  if (mirvane.travelBook?.gotoMainScene) mirvane.travelBook.gotoMainScene(done);
  else mirvane.scenes.replaceScene(new (mirvane.meta.getMainScene())(), done);
}

function reopenScene(done: () => void): void {
  const { config, environment, mainScenes, meta, missionManager, scenes } = mirvane;
  const isGame = environment.isGameScene() && !config.editorMode;
  if (environment.isMainScene() || (isGame && config.type === 'merge')) gotoMainScene(done);
  else if (isGame) meta.wantsToPlay(done);
  else if (environment.isDailyCupScene()) scenes.replaceScene(new mainScenes.DailyCupScene!(), done);
  else if (environment.isBonusWorldScene())
    gotoMainScene(() => missionManager.getMissionWithIntent()!.useMissionIntent(done));
  else done();
}

/** Does a piece with each frame. Answers how to do the rest at once. */
function workWithFrames(work: Pieces): () => void {
  const frames = director.on('afterUpdate', () => {
    if (work.next().done) frames.clear();
  });
  return () => {
    frames.clear();
    finish(work);
  };
}

/** Nothing in the scene reacts or moves any more. */
function makeInert(scene: Scene): void {
  scene.performRecursive((node) => {
    inputDispatcher.removeNode(node);
    actionManager.removeAll(node);
    if (node instanceof Spine) node.setCompleteListener();
  });
}

/** From level to level, where that is quick; boards of the merge game always change behind curtains. */
function canSkipCurtains(old: AnyScene | null, scene: AnyScene): boolean {
  if (mirvane.config.type === 'merge' || !old?.isGame || !scene.isGame) return false;
  return system.isMobile || Boolean(scene.isLoaded?.());
}

/** The window's size may have changed while nobody could follow. */
function applyMissedChanges(): void {
  const { changedOrientation, changedSize } = FixedWidthScene;
  FixedWidthScene.canDistractChangeSize = true;
  FixedWidthScene.changedOrientation = false;
  FixedWidthScene.changedSize = false;
  if (!changedOrientation && !changedSize) return;
  const scene = getRunningScene();
  scene?.onChangeSize?.(changedOrientation);
}
