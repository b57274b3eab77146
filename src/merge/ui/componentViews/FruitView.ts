/*
 * Shows a crop's state as a spine on its unit and plays the sounds that go with it. The two growth
 * hooks and the first drawing share the same pair of functions, and the spine is made on first
 * need and kept by view. Sounds are looked up from the most particular to the most general.
 */
import { json, url } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { hasSound } from '../../../boot/resources/resolve.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Fruit } from '../../components/Fruit.ts';

/** Milliseconds: a board full of crops sounds like one. */
const SOUND_THROTTLE = 1000;
/** The types of the island's families that bear something. */
function* listCropTypes(): Iterable<string> {
  const { families } = mirvane;
  for (const code of families.listExpeditionCodes('main')) {
    // Families without a type, or in which no unit has fruit, yield nothing.
    const { type, units } = families.get(code)!;
    if (type && units.some(({ fruit }) => fruit)) yield type;
  }
}
const startSound = composed(listCropTypes, (type) => url('fruit', `${type}_start_effect`));
const completeSound = composed(listCropTypes, (type) => url('fruit', `${type}_complete_effect`));

/** Buildings that bear something, by their types. */
const LARGE: Readonly<Record<string, string>> = {
  resource: json('fruit', 'castle_animation_json'),
  drgenerator: json('machines', 'generator_animation_json'),
};

const crops = new WeakMap<UnitView, Spine>();

const bind = bindHooks<Fruit, UnitView>({
  onStartGrowth: startGrowth,
  // Wrapped so that nothing else the hook may pass can land in the flag that skips the blink and
  // the sound.
  onCompleteGrowth: (view) => completeGrowth(view),
});

/** A crop is seen growing, and that it is ripe. */
export function FruitView(component: Fruit, view: UnitView): void {
  // Leaving before the hooks are bound also keeps later growth events from drawing or sounding.
  if (mirvane.gameModes?.hideFruitParticlesAnimation) return;
  bind(component, view);
  const { unit } = view;
  // An unbuilt unit gets its hooks but no crop yet; the next growth event makes the spine.
  if (!unit.isBuilt()) return;
  if (component.isGrowing()) startGrowth(view);
  else completeGrowth(view, true);
}

function getSpine(view: UnitView): Spine | undefined {
  const { unit } = view;
  const known = crops.get(view);
  if (known) return known;
  // A type missing from the table of large buildings falls back to the common fruit animation.
  const spine = makeSpine(LARGE[unit.getType()!] ?? json('fruit', 'fruit_animation_json'));
  if (!spine) return undefined;
  spine.setPosition(view.width / 2, view.height / 2);
  crops.set(view, view.addChild(spine));
  return spine;
}

function startGrowth(view: UnitView): void {
  getSpine(view)?.setAnimation(0, 'growing', true);
  play(view, 'start');
}

function completeGrowth(view: UnitView, atOnce = false): void {
  const spine = getSpine(view);
  // A crop that was ripe before its view appeared is shown so at once, silently; only one that
  // ripens in sight blinks first.
  if (atOnce) {
    spine?.setAnimation(0, 'ready', true);
    return;
  }
  spine?.setAnimationAndIdleAfter('blink', 'ready');
  play(view, 'complete');
}

/** Some plants have a sound of their own, some share one with their family, and all others rustle like any fruit. */
function play({ unit }: UnitView, moment: 'start' | 'complete'): void {
  const own = `${unit.code}_${moment}_effect`;
  const type = unit.getType()!;
  const common = moment === 'start' ? startSound : completeSound;
  // For a unit without its own sound, the family's is used if that sound exists, otherwise the one
  // for 'fruit'.
  const ofFamily = hasSound('fruit', `${type}_${moment}_effect`) ? type : 'fruit';
  const sound = hasSound('merge', own) ? url('merge', own) : common(ofFamily);
  mirvane.audio.playSound(sound, { throttle: SOUND_THROTTLE });
}
