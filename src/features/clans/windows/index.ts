export { ClansCupWindow } from './ClansCupWindow.ts';
export { ClansWindow } from './ClansWindow.ts';
export { MyClanWindow } from './MyClanWindow.ts';
export { installClanStyles } from './styles.ts';
