// Gets a fresh clone ready: packages and a browser for the tests. Uses only what Node itself has.
import { spawnSync } from 'node:child_process';
import { existsSync, lstatSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = dirname(dirname(fileURLToPath(import.meta.url)));

function run(command, args) {
  const shell = process.platform === 'win32';
  return spawnSync(command, args, { cwd: root, stdio: 'inherit', shell }).status === 0;
}

export function installPackages() {
  // Linked packages belong to another checkout, which installs them; installing through the link would empty it.
  if (lstatSync(join(root, 'node_modules'), { throwIfNoEntry: false })?.isSymbolicLink()) return;
  const installed = join(root, 'node_modules/.package-lock.json');
  const wanted = join(root, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs) return;
  console.log('Installing packages …');
  if (!run('npm', ['ci', '--no-audit', '--no-fund'])) {
    console.error('The packages could not be installed. Run "npm ci" to see why.');
    process.exit(1);
  }
}

/** What has not changed is there at once. */
export function buildContent() {
  const { status } = spawnSync(process.execPath, ['--import', 'tsx', 'scripts/content.ts'], {
    cwd: root,
    stdio: 'inherit',
  });
  if (status !== 0) process.exit(1);
}

const browsers = [
  process.env.CHROMIUM,
  '/usr/bin/chromium',
  '/usr/bin/chromium-browser',
  '/usr/bin/google-chrome',
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  'C:/Program Files/Google/Chrome/Application/chrome.exe',
];

export function findBrowser() {
  return browsers.find((path) => path && existsSync(path));
}

/** Where the system's packages can be installed without asking: answers whether it is such a one. */
function installSystemPackages(...names) {
  if (process.getuid?.() !== 0 || !existsSync('/usr/bin/apt-get')) return false;
  console.log(`Installing ${names.join(', ')} …`);
  run('apt-get', ['update', '-qq']);
  return run('apt-get', ['install', '-y', '-qq', ...names]);
}

/** Firefox and WebKit, and a screen for them that nobody sees. */
export function installOtherBrowsers() {
  const needed = { 'firefox-esr': 'firefox-esr', WebKitWebDriver: 'webkit2gtk-driver', 'xvfb-run': 'xvfb' };
  const missing = Object.keys(needed).filter((program) => !existsSync(`/usr/bin/${program}`));
  if (missing.length === 0 || installSystemPackages(...missing.map((program) => needed[program]))) return;
  console.error(`The check of other browsers needs ${missing.join(', ')}, as Debian's packages bring them.`);
  process.exit(1);
}

/** The path of a Chromium, installed by the system's package manager where that is possible. */
export function installBrowser() {
  const found = findBrowser();
  if (found) return found;
  installSystemPackages('chromium');
  const installed = findBrowser();
  if (installed) return installed;
  console.error('The browser tests need Chromium: install it, or set CHROMIUM to the path of one.');
  process.exit(1);
}
