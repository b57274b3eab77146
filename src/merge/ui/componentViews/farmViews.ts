import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { hasFrame } from '../../../boot/resources/resolve.ts';
import {
  backIn,
  backOut,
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
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { makeUnitImage } from '../../../map2d/view/unitPictures.ts';
import type { UnitReference } from '../../../units/families/StageRecord.ts';
import { Factory } from '../../components/Factory.ts';
import { FieldComponent } from '../../components/FieldComponent.ts';
import { showClock } from './clocks.ts';
import { whenPlaced } from './later.ts';

const SIGN = { wait: 0.1, appear: 0.5 };
/** What is put in: it swells, and falls. */
const DROP = { start: 0.8, large: 1.3, small: 0.3, appear: 0.15, wait: 0.1, fall: 0.45 };

const bindFactory = bindHooks<Factory, UnitView>({
  onStart(view) {
    const { recipe } = view.unit.findComponent('Factory')!;
    drop(view, recipe!.prize);
    updateFactory(view);
  },
  onComplete: updateFactory,
});

/** A building of the farm works for as long as its clock runs. */
export function FactoryView(factory: Factory, view: UnitView): void {
  bindFactory(factory, view);
  whenPlaced(view, () => updateFactory(view));
}

function updateFactory(view: UnitView): void {
  const factory = view.unit.findComponent('Factory')!;
  const isBusy = factory.getState() === Factory.STATE_BUSY;
  view.setIdle(isBusy ? 'working' : 'idle');
  showClock(view, isBusy ? factory.getTimeLeft() : 0, factory.recipe?.duration ?? 0, { reversed: true });
}

function drop(view: UnitView, unit: UnitReference): void {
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
      removeSelf(),
    ),
  );
}

/** What stands on each field, by its state. */
const crops = new WeakMap<UnitView, { state: number; pictures: readonly Node[] }>();

const bindField = bindHooks<FieldComponent, UnitView>({
  onGrowthStart(view) {
    drop(view, view.unit.findComponent('FieldComponent')!.recipe!.prize);
    updateField(view);
  },
  onUpdate: updateField,
  onHarvested(view, { prize }) {
    updateField(view);
    const picture = makeUnitImage(prize, { preferStatic: true });
    view.addChild(picture, 2).setPosition(view.width / 2, view.height / 2);
    picture.runAction(sequence(animateCollect(picture, 'fmresource', { collectEffect: true }), removeSelf()));
  },
});

/** The crop grows in two steps, and ripens. */
export function FieldComponentView(field: FieldComponent, view: UnitView): void {
  bindField(field, view);
  whenPlaced(view, () => updateField(view));
}

function updateField(view: UnitView): void {
  const { unit } = view;
  const field = unit.findComponent('FieldComponent')!;
  const state = field.getState();
  const before = crops.get(view);
  if (before?.state === state) return;
  for (const picture of before?.pictures ?? []) picture.removeFromParent();
  crops.set(view, { state, pictures: field.recipe ? makeCrop(view, field.recipe.prize.code, state) : [] });
}

/** What was sown lately can't be told by its sprouts: a sign names it. */
function makeCrop(view: UnitView, crop: string, state: number): Node[] {
  const { crop: place, sign: signPlace } = styles.FieldComponentView;
  const [plant, sign] = [
    addPicture(view, `view_${crop}_${state}`, place),
    state === FieldComponent.STATE_EARLY_GROWING && addPicture(view, `view_${crop}_sign`, signPlace),
  ];
  if (plant) {
    plant.setScale(0);
    plant.runAction(scaleTo(DROP.appear, 1).easing(backOut));
  }
  if (sign) {
    sign.opacity = 0;
    sign.runAction(sequence(delay(SIGN.wait), fadeIn(SIGN.appear)));
  }
  return [plant, sign].filter((picture) => !!picture);
}

function addPicture(view: UnitView, name: string, place: Place): Sprite | undefined {
  const bundle = `unit_${view.unit.code}`;
  if (!hasFrame(bundle, name)) return undefined;
  const picture = view.addChild(new Sprite(frame(bundle, name)), 1);
  picture.setAnchorPoint(0.5, 0);
  picture.setPositionRound(place);
  return picture;
}
