/*
 * Shows the work of a farm building and the crops of a field. Hooks bound to the component react
 * to its events, and whenPlaced() draws the first state shortly after the view is made. Both read
 * the state from the unit's component each time, so an update can be called at any moment. For
 * fields, `crops` remembers per view which state is drawn and with which pictures; updateField()
 * compares against it and replaces them when the state has changed.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, url } from '../../../boot/resources/links.ts';
import { hasFrame } from '../../../boot/resources/resolve.ts';
import {
  backIn,
  backOut,
  call,
  delay,
  fadeIn,
  moveBy,
  parallel,
  removeSelf,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import type { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { animateCollect } from '../../../framework/ui/animations/animateCollect.ts';
import { LateImage } from '../../../framework/ui/views/LateImage.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import { mirvane } from '../../../mirvane.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { Factory } from '../../components/Factory.ts';
import { FieldComponent } from '../../components/FieldComponent.ts';
import { showClock } from './clocks.ts';
import { whenPlaced } from './later.ts';

const SIGN = { wait: 0.1, appear: 0.5 };
/** What is put in: it swells, and falls. */
const DROP = { start: 0.8, large: 1.3, small: 0.3, appear: 0.15, wait: 0.1, fall: 0.45 };
/** What was reaped comes up before it flies away. */
const REAPED = { start: 0.4, rise: 60, seconds: 0.3 };

const bindFactory = bindHooks<Factory, UnitView>({
  onStart(view) {
    // The recipe is set by the time this hook runs, hence the `!`; its prize is the picture that
    // falls in.
    drop(view, view.unit.findComponent('Factory')!.recipe!.prize);
    updateFactory(view);
  },
  onComplete: updateFactory,
  // Just the clock goes; the building keeps its animation. onShowDetails makes a new clock from
  // the time that is left then.
  onHideDetails: (view) => void view.removeAdditionalView('timer'),
  onShowDetails: updateFactory,
});

/** A building of the farm works for as long as its clock runs. */
export function FactoryView(factory: Factory, view: UnitView): void {
  bindFactory(factory, view);
  whenPlaced(view, () => updateFactory(view));
}

/**
 * A building that isn't busy passes 0 as the time left, which makes showClock() remove the clock.
 * While it is busy, repeated calls leave a running clock as it is.
 */
function updateFactory(view: UnitView): void {
  const factory = view.unit.findComponent('Factory')!;
  const isBusy = factory.getState() === Factory.STATE_BUSY;
  view.setIdle(isBusy ? 'working' : 'idle');
  showClock(view, isBusy ? factory.getTimeLeft() : 0, factory.recipe?.duration ?? 0, { reversed: true });
}

/**
 * Lets a picture of the unit fall from the view's upper edge. It takes 0.15 + 0.1 + 0.45 = 0.7
 * seconds, and `onLanded` is called just before the picture is removed.
 */
function drop(view: UnitView, unit: UnitReference, onLanded: () => void = () => {}): void {
  const { start, large, small, appear, wait, fall } = DROP;
  const picture = makeUnitImage(unit, { preferStatic: true });
  picture.setScale(start);
  picture.opacity = 0;
  view.addChild(picture, 2).setPosition(view.width / 2, view.height);
  picture.runAction(
    sequence(
      parallel(fadeIn(appear), scaleTo(appear, large)),
      delay(wait),
      parallel(scaleTo(fall, small), moveBy(fall, 0, -styles.FieldComponentView.fall).easing(backIn)),
      call(onLanded),
      removeSelf(),
    ),
  );
}

/** What stands on each field, by its state. */
const crops = new WeakMap<UnitView, { state: number; pictures: readonly Node[] }>();

const bindField = bindHooks<FieldComponent, UnitView>({
  onGrowthStart(view) {
    mirvane.audio.playSound(url('unit_fmfield', 'plant_field_effect'));
    // The sprouts wait until the seed has landed, about 0.7 seconds after sowing.
    drop(view, view.unit.findComponent('FieldComponent')!.recipe!.prize, () => updateField(view));
  },
  onUpdate: (view) => updateField(view),
  // The prize comes with the event, so the field's recipe isn't needed for the picture even though
  // the field is redrawn first.
  onHarvested(view, { prize }) {
    updateField(view);
    mirvane.audio.playSound(url('unit_fmfield', 'harvest_field_effect'));
    const { start, rise, seconds } = REAPED;
    const picture = makeUnitImage(prize, { preferStatic: true });
    picture.setScale(start);
    view.addChild(picture, 2).setPosition(view.width / 2, view.height / 2);
    // The flight is made after the rise, when the picture has its full size and its raised place.
    const collect = () =>
      picture.runAction(
        sequence(animateCollect(picture, 'fmresource', { collectEffect: true }), removeSelf()),
      );
    picture.runAction(sequence(parallel(moveBy(seconds, 0, rise), scaleTo(seconds, 1)), call(collect)));
  },
});

/** The crop grows in two steps, and ripens. */
export function FieldComponentView(field: FieldComponent, view: UnitView): void {
  bindField(field, view);
  whenPlaced(view, () => updateField(view, true));
}

function updateField(view: UnitView, atOnce = false): void {
  const { unit } = view;
  const field = unit.findComponent('FieldComponent')!;
  const state = field.getState();
  const before = crops.get(view);
  // Updates that bring no new state end here; otherwise the plants would be rebuilt and grow in
  // again each time.
  if (before?.state === state) return;
  for (const picture of before?.pictures ?? []) picture.removeFromParent();
  // A field without a recipe is bare: the old pictures are gone and an empty list is remembered.
  const pictures = field.recipe ? makeCrop(view, field.recipe.prize.code, state) : [];
  crops.set(view, { state, pictures });
  if (!atOnce) pictures.forEach(appear);
}

/** What was sown lately can't be told by its sprouts: a sign names it. */
function makeCrop(view: UnitView, crop: string, state: number): Node[] {
  // Frames are named by crop and state: a crop `wheat` in state 2 looks for view_wheat_2. Pictures
  // without a frame come back undefined and are filtered out.
  const { crop: place, sign } = styles.FieldComponentView;
  return [
    addPicture(view, `view_${crop}_${state}`, place),
    state === FieldComponent.STATE_EARLY_GROWING && addPicture(view, `view_${crop}_sign`, sign),
  ].filter((picture) => !!picture);
}

/** First the plants come up, then their sign. */
function appear(picture: Node, index: number): void {
  // Relies on the order in makeCrop(), where the plants come before the sign.
  if (index > 0) {
    picture.opacity = 0;
    picture.runAction(sequence(delay(SIGN.wait), fadeIn(SIGN.appear)));
    return;
  }
  picture.setScale(0);
  picture.runAction(scaleTo(DROP.appear, 1).easing(backOut));
}

/** It stands on the place, also when its bundle is still to come. */
function addPicture(view: UnitView, name: string, place: Place): Node | undefined {
  const bundle = `unit_${view.unit.code}`;
  if (!hasFrame(bundle, name)) return undefined;
  const picture = LateImage.create({ width: 0, height: 0 }, bundle, () => {
    const sprite = new Sprite(frame(bundle, name));
    // Anchored at its foot, so plants of different heights stand on the same ground.
    sprite.setAnchorPoint(0.5, 0);
    return sprite;
  });
  view.addChild(picture, 1).setPositionRound(place);
  return picture;
}
