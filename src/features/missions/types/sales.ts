/*
 * Sets out the periodic pack and the periodic sale as two rows of data with common terms of
 * availability; the logic of each row does the rest.
 */
import { late } from '../../../boot/resources/lateScripts.ts';
import { missionTypes, semaphores } from '../../../framework/core/missionTypes.ts';
import { FORCES } from '../../hud/forces/forcesTable.ts';
import { PeriodicPackLogic } from '../logics/PeriodicPackLogic.ts';
import type { MissionTypeRow } from '../MissionRecord.ts';
import { PeriodicSaleLogic } from '../sale/PeriodicSaleLogic.ts';

const sale = late(() => import('../sale/PeriodicSaleWindow.ts'));

/**
 * Both rows name the same semaphore, so a change of it here moves them together and keeps them on
 * a common one.
 */
const PERIODIC = {
  available: { level: 5 },
  semaphore: semaphores.SEMAPHORE_PERIODIC_SALE,
  oncePerEvent: true,
} satisfies Partial<MissionTypeRow>;

/** Packs and sales come by turns, as the calendar has them. */
export const sales: readonly MissionTypeRow[] = [
  {
    ...PERIODIC,
    type: missionTypes.TYPE_PERIODIC_PACK,
    name: 'PeriodicPack',
    feature: 'periodic_pack',
    logic: PeriodicPackLogic,
    sideBarJson: false,
  },
  {
    ...PERIODIC,
    type: missionTypes.TYPE_PERIODIC_SALE,
    name: 'PeriodicSale',
    feature: 'periodic_sale',
    logic: PeriodicSaleLogic,
    // The window's module is imported through this opener, not when the table loads.
    view: (mission) => sale(({ PeriodicSaleWindow }) => new PeriodicSaleWindow(mission).open()),
    bundle: 'periodic_sale',
    sideBarJson: 'periodic_sale_json',
    iconForce: FORCES.PERIODIC_SALE.id,
  },
];
