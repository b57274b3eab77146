/*
 * Installs the style tables that the start can do without. `installLateStyles` runs once: it fills
 * the tables, lets the theme and the product change fonts, and then installs the theme's windows,
 * all inside `installLate`. The early tables from `installStyles` are expected to be there
 * already.
 */
import { withPlainFonts } from './boot/base/plainFonts.ts';
import { installLate } from './boot/base/scaling.ts';
import { installFarmAnchors } from './expeditions/product/farmAnchors.ts';
import { changeProductFonts } from './expeditions/product/styles.ts';
import { changeThemeFonts } from './expeditions/theme/fonts.ts';
import { installThemeWindows } from './expeditions/theme/installThemeWindows.ts';
import { installTravelBookStyles } from './expeditions/travelBook/styles.ts';
import { installAccountStyles } from './features/hud/account/styles.ts';
import { installTableStyles } from './features/hud/tables/styles.ts';
import { installCommonWindowStyles } from './features/hud/windows/commonStyles.ts';
import { installDailyTaskStyles } from './features/missions/dailyTasks/styles.ts';
import { installPassStyles } from './features/missions/passes/styles.ts';
import { installMissionStyles } from './features/missions/styles.ts';
import { installShopStyles } from './features/shop/styles.ts';
import { installFbButtonStyles } from './features/social/fbButtonStyles.ts';
import { installButtonKindStyles } from './framework/ui/buttons/styles.ts';
import { installWindowStyles } from './framework/ui/windows/styles.ts';
import { installCustomerStyles } from './merge/customers/styles.ts';
import { installEnergyLotteryStyles } from './merge/energy/lottery/styles.ts';
import { installEnergyStyles } from './merge/energy/styles.ts';
import { installFarmStyles } from './merge/farm/styles.ts';
import { installLandmarkStyles } from './merge/landmarks/styles.ts';
import { installLibraryStyles } from './merge/library/styles.ts';
import { installOrdersStyles } from './merge/orders/styles.ts';
import { installQuestWindowStyles } from './merge/quests/windowStyles.ts';
import { installSeasonStyles } from './merge/season/styles.ts';
import { installGuideStyles } from './merge/ui/guides/styles.ts';
import { installSpeedUpStyles } from './merge/ui/speedUp/styles.ts';
import { installMergeWindowStyles } from './merge/ui/windowStyles.ts';

/**
 * Run from first to last, so where two of them set the same value, the later one wins. A table
 * whose name a start file reads belongs in `installStyles` instead, which a test checks.
 */
const tables = [
  installButtonKindStyles,
  installWindowStyles,
  installTableStyles,
  installDailyTaskStyles,
  installPassStyles,
  installAccountStyles,
  installCommonWindowStyles,
  installMergeWindowStyles,
  installQuestWindowStyles,
  installMissionStyles,
  installShopStyles,
  installFbButtonStyles,
  installSeasonStyles,
  installEnergyStyles,
  installEnergyLotteryStyles,
  installOrdersStyles,
  installLibraryStyles,
  installLandmarkStyles,
  installCustomerStyles,
  installFarmStyles,
  installFarmAnchors,
  installSpeedUpStyles,
  installGuideStyles,
  installTravelBookStyles,
];

let areInstalled = false;

/** Installs the tables of windows whose scripts come late, together with these scripts. */
export function installLateStyles(): void {
  if (areInstalled) return;
  // Raised before the work, so a call that comes in the meantime returns at once and no table is
  // installed twice.
  areInstalled = true;
  // Sizes that were scaled at the start are not scaled again, so what is added now has to go
  // through `installLate` to get the same factor exactly once.
  installLate(() => {
    withPlainFonts(
      () => {
        for (const install of tables) install();
      },
      () => {
        // Font changes are handed over apart from the tables, as `installStyles` also keeps the
        // plain fonts before the theme touches them.
        changeThemeFonts();
        changeProductFonts();
      },
    );
    installThemeWindows();
  });
}
