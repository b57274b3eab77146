/*
 * Finds the explanation that belongs to a feast and puts a help button on its board. A fixed table
 * of guides is asked first, then a list of feasts whose window name is built from their own; a
 * feast found in neither gets no button. The same name pattern also yields the text keys and the
 * JSON links handed over when the module loads.
 */
import { json } from '../../../boot/resources/links.ts';
import { composed } from '../../../boot/resources/names.ts';
import type { Node } from '../../../engine/Node.ts';
import type { Place } from '../../../engine/position.ts';
import type { Opener } from '../../../framework/core/Metha.ts';
import { HelpButton } from '../../../framework/ui/buttons/HelpButton.ts';
import { GuideWindow } from '../../../merge/ui/guides/GuideWindow.ts';
import { type GuideName, openGuide } from '../../../merge/ui/guides/openGuide.ts';
import { mirvane } from '../../../mirvane.ts';

/** Feasts that somebody has explained. */
const FEASTS = ['LivesFeast', 'SoftFeast', 'SnailFeast'];
/** Those that the units of the board explain. */
const BY_UNITS: Partial<Record<string, GuideName>> = {
  KrakenFeast: 'KrakenFeastGuideWindow',
  ExpeditionFeast: 'FeastMissionRulesWindow.ExpeditionFeast',
};
const PARTS = ['title', 'description', 'firstStage', 'secondStage', 'thirdStage'];
/**
 * 'SnailFeast' becomes 'SnailFeastGuideWindow'. Text keys add a part, as in
 * 'SnailFeastGuideWindow.title', while the JSON link takes the name in lower case.
 */
const nameOf = (feast: string) => `${feast}GuideWindow`;

// The window of guides puts these together.
composed(
  FEASTS.flatMap((feast) => PARTS.map((part) => `${nameOf(feast)}.${part}`)),
  (key) => key,
);
composed(FEASTS, (feast) => json(nameOf(feast).toLowerCase(), 'guide_stages'));

/** A question mark on the feast's board, where there is an answer. */
export function addFeastHelp(feast: string, board: Node, place: Place): void {
  const guide = findFeastGuide(feast);
  if (!guide) return;
  const open = () => mirvane.meta.openAnytime('FeastGuide', guide);
  board.addChild(HelpButton.create(open, { window: true }), 2).setPositionRound(place);
}

export function findFeastGuide(feast: string): Opener | undefined {
  const guide = BY_UNITS[feast];
  if (guide) return () => openGuide(guide);
  // Each opening makes a fresh window. The undefined result is what keeps addFeastHelp from adding
  // a button.
  return FEASTS.includes(feast) ? () => new GuideWindow({ name: nameOf(feast) }).open() : undefined;
}
