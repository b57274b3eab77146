/*
 * Gathers the installers of all the tables into one ordered list. The main island is split into
 * several installers so that its families can fall between those of the boards: the seasons come
 * after Halloween and before Christmas, and the bank comes last. Moving an entry therefore moves
 * all its families.
 */
import type { Families } from '../Families.ts';
import { installDragoniaFamilies } from './dragonia.ts';
import { installDragonia2Families } from './dragonia2.ts';
import { installFarmFamilies, installMatch3Families } from './farm.ts';
import { installHalloweenFamilies } from './halloween.ts';
import {
  installBankFamily,
  installLateMainFamilies,
  installMainFamilies,
  installPlaceholderFamily,
  installSeasonFamilies,
} from './main.ts';
import { installRapunzelFamilies } from './rapunzel.ts';
import { installUnderseaFamilies } from './undersea.ts';
import { installXmasFamilies } from './xmas.ts';

/**
 * `debugOnly` can be only true or absent, so an ordinary table leaves it out instead of setting it
 * to false.
 */
export interface FamilyTable {
  install(families: Families): void;
  /** Boards that players do not see yet. */
  debugOnly?: true;
}

/** The order is data: it is the order of the families in every list. */
export const familyTables: readonly FamilyTable[] = [
  { install: installMainFamilies },
  { install: installHalloweenFamilies },
  { install: installSeasonFamilies },
  { install: installXmasFamilies },
  { install: installDragoniaFamilies },
  { install: installDragonia2Families, debugOnly: true },
  { install: installRapunzelFamilies },
  { install: installFarmFamilies, debugOnly: true },
  { install: installUnderseaFamilies },
  { install: installLateMainFamilies },
  { install: installPlaceholderFamily, debugOnly: true },
  { install: installMatch3Families, debugOnly: true },
  { install: installBankFamily },
];
