/*
 * Shows a mission tree's progress on a bar, makes the tree the target for its mission's points,
 * and plays its replacement by a successor. The replacement is one sequence run by the old view:
 * it shrinks, waits, puts the new tree on the map and lets it grow, then removes itself.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json, url } from '../../../boot/resources/links.ts';
import {
  backIn,
  backOut,
  call,
  delay,
  removeSelf,
  scaleTo,
  sequence,
} from '../../../engine/actions/index.ts';
import { PlaySound } from '../../../framework/ui/animations/PlaySound.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import { LAYER_UNITS } from '../../../map2d/layers.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { playEffect } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { MissionTree } from '../../components/MissionTree.ts';
import { UnitBar } from './UnitBar.ts';

const SMALL = 0.2;
const SECONDS = 0.5;

const bars = new WeakMap<UnitView, UnitBar>();

const bind = bindHooks<MissionTree, UnitView>({ onChangeProgress: updateBar, onReplace: replace });

/** Its bar shows how far the next stage is; points that are collected elsewhere fly to it. */
export function MissionTreeView(tree: MissionTree, view: UnitView): void {
  // Stored before anything else, because the updates take the bar for granted.
  bars.set(view, new UnitBar(view, styles.TankView.progress, ScaledProgressBar.Types.blue_small));
  bind(tree, view);
  mirvane.aims.registerTarget(`mission${tree.missionType}`, view.sprite, { priority: 1 });
  updateBar(view);
}

function updateBar(view: UnitView): void {
  const percent = view.unit.findComponent('MissionTree')!.calcPercent();
  // An undefined percentage means no bar, whereas 0 still shows an empty one.
  if (percent === undefined || mirvane.gameModes?.hideTankProgress) bars.get(view)!.hide();
  else bars.get(view)!.show(percent);
}

/** The old tree shrinks behind a cloud, and the new one grows in its place. */
function replace(view: UnitView, successor: Unit): void {
  const { map } = successor.game;
  const board = map.getView();
  const { x, y } = view.getRestingPlace();
  const cloud = json('merge', 'change_stage_cloud_json');
  // Without a board view only the cloud is left out; the exchange goes on.
  if (board) playEffect(cloud, board.animations, { x, y: y + styles.MissionTreeView.cloud.above });
  bars.get(view)!.hide();
  view.removeAdditionalViews();
  // Stops whatever still moves the old tree, before its last sequence begins.
  view.stopAllActions();
  view.runAction(
    sequence(
      new PlaySound(url('merge', 'unit_desturction_effect')),
      scaleTo(SECONDS, SMALL).easing(backIn),
      new PlaySound(url('machines', 'battlepasstree_remove_effect')),
      delay(SECONDS),
      call(() => {
        // The successor joins the map only here, half a second after the old tree has shrunk, and
        // its view is asked for after that.
        map.onAdd(LAYER_UNITS, successor.x!, successor.y!, successor);
        const grown = successor.onGetView();
        grown?.setScale(SMALL);
        grown?.runAction(scaleTo(SECONDS, 1).easing(backOut));
      }),
      removeSelf(),
    ),
  );
}
