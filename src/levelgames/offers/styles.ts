import { styles } from '../../boot/base/styles.ts';

const tables = () => ({
  PiggyBankWindow: {
    margin: 20,
    /** Between a label and its value. */
    rowMargin: 30,
    text: { width: 640, height: 150 },
    label: { width: 400 },
    balance: { width: 260, height: 64 },
    button: { width: 300, height: 100 },
  },
  ExpInfoWindow: {
    margin: 30,
    /** Between the two offers. */
    buttonsMargin: 50,
    text: { width: 600 },
    button: { itemsMargin: 3, width: 300, height: 100 },
  },
  FlyingAdView: {
    size: 200,
    /** Above the middle of the screen. */
    startY: 375,
    /** From the sides, where it turns. */
    margin: { horizontal: 300, vertical: 160 },
    /** On upright screens it flies between these distances from top and bottom. */
    path: { top: 150, bottom: 500 },
    wobble: { horizontal: 60, vertical: 200 },
  },
});
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

/** Only games with levels need them. */
export function installLevelOfferStyles(): void {
  Object.assign(styles, tables());
}
