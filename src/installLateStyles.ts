import { withPlainFonts } from './boot/base/plainFonts.ts';
import { updateLateSizes } from './boot/base/scaling.ts';
import { styles } from './boot/base/styles.ts';
import { installFarmAnchors } from './expeditions/product/farmAnchors.ts';
import { changeProductFonts } from './expeditions/product/styles.ts';
import { changeThemeFonts } from './expeditions/theme/fonts.ts';
import { installTravelBookStyles } from './expeditions/travelBook/styles.ts';
import { installMissionStyles } from './features/missions/styles.ts';
import { installShopStyles } from './features/shop/styles.ts';
import { installFbButtonStyles } from './features/social/fbButtonStyles.ts';
import { installCustomerStyles } from './merge/customers/styles.ts';
import { installEnergyLotteryStyles } from './merge/energy/lottery/styles.ts';
import { installEnergyStyles } from './merge/energy/styles.ts';
import { installFarmStyles } from './merge/farm/styles.ts';
import { installLandmarkStyles } from './merge/landmarks/styles.ts';
import { installLibraryStyles } from './merge/library/styles.ts';
import { installOrdersStyles } from './merge/orders/styles.ts';
import { installSeasonStyles } from './merge/season/styles.ts';
import { installGuideStyles } from './merge/ui/guides/styles.ts';
import { installSpeedUpStyles } from './merge/ui/speedUp/styles.ts';

const tables = [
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
  areInstalled = true;
  const before = new Set(Object.keys(styles));
  withPlainFonts(
    () => {
      for (const install of tables) install();
    },
    () => {
      changeThemeFonts();
      changeProductFonts();
    },
  );
  const late = Object.entries(styles).filter(([name]) => !before.has(name));
  updateLateSizes({ ...Object.fromEntries(late), FONTS: styles.FONTS });
}
