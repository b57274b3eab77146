/*
 * Hands the main fogs to FogsConfig, then has the fog tables checked.
 */
import { checkFogTables, FogsConfig } from '../../../merge/fogs/FogsConfig.ts';
import { mainFogs } from './main.ts';

export function installFogs(): void {
  FogsConfig.main = mainFogs;
  checkFogTables();
}
