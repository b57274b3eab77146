/*
 * Fixes a row of four links to the bottom edge of the page and makes room for it there. Tapping a
 * cell opens one of the portal's own pages through the kit's ui.
 */
import type { MobageKit } from '../../../boot/platform/portalKits.ts';
import { createBar, makeRoomForBars } from '../portalBars.ts';

const ID = 'mobageFooter';
/** Pixels. */
const HEIGHT = 27;
const BAR = `position: absolute; left: 0; bottom: 0; height: ${HEIGHT}px; display: table; table-layout: fixed; background: #e6e6e6`;
/**
 * Four cells of 25% fill the row, so another entry in LINKS needs another width here.
 */
const CELL =
  'display: table-cell; width: 25%; vertical-align: middle; text-align: center; font: bold 10px sans-serif; color: #555; border-right: 1px solid #bbb; cursor: pointer';

/** What the portal wants to be reached from every game. */
const LINKS: readonly [text: string, open: (ui: MobageKit['ui']) => void][] = [
  ['Mobage', (ui) => ui.show('portal', {})],
  ['お問い合わせ', (ui) => ui.show('inquiry', {})],
  ['設定変更', (ui) => ui.open('client_configuration', {}, () => {})],
  ['特定商取引法', (ui) => ui.show('commercial_transaction')],
];

/** A row of links of the portal, below the game. */
export function AddSPMobageFooter({ ui }: MobageKit): void {
  // A second call finds the first bar by its id and makes no room twice.
  if (document.getElementById(ID)) return;
  const bar = createBar('', BAR);
  bar.id = ID;
  for (const [text, open] of LINKS) {
    const cell = document.createElement('div');
    cell.textContent = text;
    cell.style.cssText = CELL;
    cell.onclick = () => open(ui);
    bar.append(cell);
  }
  document.body.append(bar);
  makeRoomForBars(0, HEIGHT);
}
