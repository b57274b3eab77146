/*
 * Shows the game's windows in a test, without real pictures or animations. showWindows declares
 * bundles for units, persons and named skeletons, puts their data into the loader, and sets the
 * window services on `mirvane`, whose config and families must be there before. The stage it
 * returns is then driven by passTime and pressButton, while turnDevice changes the screen's width.
 */
import { Environment } from '../src/boot/Environment.ts';
import { useManifest } from '../src/boot/resources/bundles.ts';
import type { BuildConfig, PackedManifest } from '../src/boot/resources/formats.ts';
import { director } from '../src/engine/Director.ts';
import { loader } from '../src/engine/Loader.ts';
import { Scenes } from '../src/framework/core/Scenes.ts';
import { Button } from '../src/framework/ui/Button.ts';
import { PersonsLibrary } from '../src/framework/ui/persons/PersonsLibrary.ts';
import { Spine } from '../src/framework/ui/views/Spine.ts';
import { WideMode } from '../src/framework/ui/WideMode.ts';
import { Windows } from '../src/framework/ui/windows/Windows.ts';
import { mirvane } from '../src/mirvane.ts';
import type { TestClock } from './clock.ts';
import { makeStage, type Stage } from './stage.ts';
import { touches } from './touches.ts';

/**
 * One skeleton serves under every address. It has no bones or slots, only named animations of
 * length 1, so code that plays one by another name needs that name added here.
 */
const skeleton = {
  skeleton: { width: 10, height: 10 },
  bones: [],
  slots: [],
  skins: {},
  animations: Object.fromEntries(
    [
      ...['animation', 'animation2', 'idle', 'open', 'close', 'happy', 'showup', 'horizontal', 'diagonal'],
      ...['stage1', 'stage2', 'stage3'],
    ].map((name) => [name, { duration: 1 }]),
  ),
};

/** Every unit has a picture, which shows nothing. */
function listUnitBundles(): PackedManifest {
  const { families } = mirvane;
  // Units count from 1: a family `ab` of two units gives the frames `unit_ab1` and `unit_ab2`.
  const framesOf = (code: string) =>
    Object.fromEntries(families.get(code)!.units.map((_, index) => [`unit_${code}${index + 1}`, 'nothing']));
  return Object.fromEntries(
    families.codes.map((code) => [`unit_${code}`, { urls: {}, frames: framesOf(code) }]),
  );
}

function listSkeletonBundles(skeletons: Readonly<Record<string, readonly string[]>>): PackedManifest {
  return Object.fromEntries(
    Object.entries(skeletons).map(([name, ids]) => {
      // The bundle `chest` with the id `lid` gives the address `chest/lid`. The loader gets the
      // data under the same addresses that the manifest names, so both must be built alike.
      const jsons = Object.fromEntries(ids.map((id) => [id, `${name}/${id}`]));
      loader.put(`${name}/main.atlas`, '');
      for (const address of Object.values(jsons)) loader.put(address, skeleton);
      return [name, { urls: {}, jsons: { ...jsons, atlas: `${name}/main.atlas` } }];
    }),
  );
}

/** Windows over a game that runs already. The named skeletons, by their bundles, stand in for all that move. */
export function showWindows(skeletons: Readonly<Record<string, readonly string[]>> = {}): Stage {
  // A role `hero` becomes the bundle `person_hero` with the one skeleton `hero_json`.
  const roles = Object.keys(mirvane.config.persons);
  const persons = Object.fromEntries(roles.map((role) => [`person_${role}`, [`${role}_json`]]));
  // The caller's skeletons come last, so a bundle named like a person's replaces that entry whole.
  const entries = { ...listUnitBundles(), ...listSkeletonBundles({ ...persons, ...skeletons }) };
  useManifest(entries, { resolutions: {} } as BuildConfig);
  Spine.prepare();
  PersonsLibrary.initialize();
  const stage = makeStage({ width: 2000 });
  Object.assign(mirvane, {
    windows: new Windows(),
    scenes: new Scenes(),
    environment: new Environment(),
    wideMode: new WideMode(),
    bundleLoader: {
      // Success is reported at once, within the call, so windows need not wait for their bundles.
      loadBundles: (_names: string[], { onSuccess }: { onSuccess(): void }) => onSuccess(),
      getHandle() {},
      deleteBundle() {},
      deleteBundles() {},
      loadBundle: (_name: string, { onSuccess }: { onSuccess?(): void }) => onSuccess?.(),
      cacheBundles() {},
      clearUnusedResources() {},
      isLoaded: () => true,
    },
  });
  return stage;
}

/** The player turns his device: its screen is so wide now. */
export function turnDevice(width: number): void {
  // Size and mode change before the event, so its listeners already find the new ones.
  director.setDesignSize(width, 1334);
  mirvane.wideMode.refresh();
  mirvane.eventBus.trigger('changeSceneSize');
}

/** Time passes for the game and for what is on the stage. */
export function passTime(clock: TestClock, stage: Stage, seconds: number): void {
  // Ten steps make a second, each moving the clock by 100 ms and the stage by 0.1 s, so that the
  // two stay together. Half a second takes five steps.
  for (let step = 0; step < 10 * seconds; step++) {
    clock.advance(100);
    stage.frame(0.1);
  }
}

/** Taps the button of the open window that says this, among other words. */
export function pressButton(stage: Stage, text: string): void {
  // If several buttons match, the one visited last is pressed. If none does, the tap throws, and
  // so the test fails here.
  let found: Button | undefined;
  mirvane.windows.currentWindow()!.performRecursive((node) => {
    if (node instanceof Button && String(node.settings.text).includes(text)) found = node;
  });
  touches(stage).tap(found!);
}
