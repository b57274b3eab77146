/*
 * Adds a help button to a generator's view and dresses up its change of stage. Before the update a
 * cloud is played over the unit's place on the board; after it the view springs from a slightly
 * smaller size to full scale.
 */
import { styles } from '../../../boot/base/styles.ts';
import { json } from '../../../boot/resources/links.ts';
import { scaleTo } from '../../../engine/actions/index.ts';
import { HelpButton } from '../../../framework/ui/buttons/HelpButton.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { playEffect } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import type { Generator } from '../../components/Generator.ts';
import { displayGuide } from '../guides/openGuide.ts';

const bind = bindHooks<Generator, UnitView>({ beforeUpdateStage: coverChange, afterUpdateStage: growIn });

/** A mine explains itself, and changes its look behind a cloud. */
export function GeneratorView(component: Generator, view: UnitView): void {
  bind(component, view);
  // The stage hooks are bound already, so this mode loses the button but keeps the cloud and the
  // growth.
  if (mirvane.gameModes?.hideGeneratorGuideButton) return;
  const { unit } = view;
  const help = HelpButton.create(() => displayGuide('GeneratorGuideWindow', 'GeneratorGuideWindow', unit));
  view.addChild(help, 1).setPositionRound(styles.GeneratorView.guideButton);
}

function coverChange({ unit }: UnitView): void {
  const board = unit.game.map.getView();
  if (!board) return;
  const { x, y, scale } = styles.GeneratorView.cloud;
  const place = board.alignInIsometricGrid(unit.x!, unit.y!);
  const cloud = json('merge', 'change_stage_cloud_json');
  // The cloud belongs to the board's animation layer, not to the unit's view, so scaling the view
  // does not touch it.
  playEffect(cloud, board.animations, { x: place.x + x, y: place.y + y })?.setScale(scale);
}

function growIn(view: UnitView): void {
  view.setScale(0.8);
  view.runAction(scaleTo(0.3, 1));
}
