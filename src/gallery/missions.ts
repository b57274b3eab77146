import { missionTypes } from '../framework/core/missionTypes.ts';
import { PeriodicSaleWindow } from '../framework/missions/sale/PeriodicSaleWindow.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { windowSection } from './windows.ts';

function beginMission(type: number) {
  const { missionManager } = mirvane;
  return missionManager.findByType(type) ?? missionManager.add(type);
}

export const missionSections: GallerySection[] = [
  windowSection('sale', () => new PeriodicSaleWindow(beginMission(missionTypes.TYPE_PERIODIC_SALE))),
];
