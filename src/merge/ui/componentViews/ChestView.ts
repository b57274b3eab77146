/*
 * Adds a glow to the upper chests of a family and a star to those with energy. The glow is settled
 * once, when the view is made, while hooks show and hide the star later. Stars are remembered by
 * view, which keeps them to one each.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame, json } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { Chest } from '../../components/Chest.ts';
import { popIn, popOut } from './popping.ts';

/**
 * Only sizes 1 to 3 have a picture, so classifyEnergy has to stay within them.
 */
const star = composed([1, 2, 3] as readonly number[], (size) => frame('merge', `energy_star_${size}`));
const stars = new WeakMap<UnitView, Sprite>();

const bind = bindHooks<Chest, UnitView>({
  onShowEnergyIcon: showEnergyIcon,
  onHideEnergyIcon: hideEnergyIcon,
});

/** The two best chests of a family glow, and a star tells of energy in them. */
export function ChestView(component: Chest, view: UnitView): void {
  const { unit } = view;
  bind(component, view);
  // In a family of five, stage 4 gives 0 and glows as 'stage3', stage 3 gives 1 and glows as
  // 'stage2', and stage 2 gives 2 and gets nothing.
  const behindLast = unit.getFamily().units.length - 1 - unit.stage;
  const glow = unit.code !== 'sacks' && behindLast < 2 && makeSpine(json('chests', 'chest_animation_json'));
  if (glow) {
    glow.setPosition(view.width / 2, view.height / 2);
    glow.setAnimation(0, behindLast === 0 ? 'stage3' : 'stage2', true);
    view.addChild(glow);
  }
  if (component.isEnergyAvailable()) showEnergyIcon(view);
}

function showEnergyIcon(view: UnitView): void {
  if (stars.has(view)) return;
  const amount = view.unit.findComponent('Chest')!.getEnergyAmount();
  const icon = new Sprite(star(Chest.classifyEnergy(amount)));
  view.addChild(icon, 1).setPositionRound(styles.ChestView.energyIcon);
  // Follows an anchor that is off centre: a width of 100 and an anchor of 0.6 move the star by 10.
  icon.x += view.width * (view.anchorX - 0.5);
  stars.set(view, icon);
  popIn(icon, { from: 0.1, seconds: 0.2 });
}

function hideEnergyIcon(view: UnitView): void {
  popOut(stars.get(view));
  stars.delete(view);
}
