// `npm test`: gets the clone ready and runs every check; `npm test -- NAME …` runs only the named ones.
import { spawn } from 'node:child_process';
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { installBrowser, installOtherBrowsers, installPackages, root } from './setup.mjs';

const results = join(root, 'test-results');

/**
 * On Windows the installed commands are .cmd files, which is also why run starts them through a
 * shell there.
 */
function bin(name) {
  return join(root, 'node_modules/.bin', process.platform === 'win32' ? `${name}.cmd` : name);
}

/**
 * Never rejects: a command that cannot be started or ends with another code than 0 resolves with
 * ok false, so callers need no catch.
 */
function run(command, args) {
  return new Promise((resolve) => {
    const shell = process.platform === 'win32';
    const child = spawn(command, args, { cwd: root, shell, stdio: ['ignore', 'pipe', 'pipe'] });
    const output = [];
    child.stdout.on('data', (data) => output.push(data));
    child.stderr.on('data', (data) => output.push(data));
    child.on('error', (error) => resolve({ ok: false, output: error.message }));
    // Waits for close and not for exit, because output may still arrive after the process has
    // ended.
    child.on('close', (code) => resolve({ ok: code === 0, output: Buffer.concat(output).toString() }));
  });
}

/** A check that passes or fails as one. */
async function single(command, args) {
  const { ok, output } = await run(command, args);
  return { passed: ok ? 1 : 0, failed: ok ? 0 : 1, output: ok ? '' : output };
}

/** A test runner, with the counts of its report. A runner that dies without a report has failed once. */
async function counted(command, args, report, count) {
  // A report left from an earlier run would otherwise be counted if the runner dies before it
  // writes one.
  rmSync(report, { force: true });
  const { ok, output } = await run(command, args);
  const counts = existsSync(report)
    ? count(JSON.parse(readFileSync(report, 'utf8')))
    : { passed: 0, failed: 0 };
  // A runner may fail though no test did, as on an error outside the tests; without this the whole
  // run would pass.
  if (!ok && counts.failed === 0) counts.failed = 1;
  return { ...counts, output: ok ? '' : output };
}

const checks = {
  types: () => single(bin('tsc'), []),
  lint: () => single(bin('biome'), ['check', '--error-on-warnings', '.']),
  content: () => single(process.execPath, ['--import', 'tsx', 'scripts/content.ts']),
  units: () => {
    const report = join(results, 'units.json');
    const args = ['run', '--reporter=default', '--reporter=json', `--outputFile.json=${report}`];
    return counted(bin('vitest'), args, report, (r) => ({
      passed: r.numPassedTests,
      failed: r.numFailedTests,
    }));
  },
  browser: async () => {
    // Set on this process, whose environment the children started by run inherit.
    process.env.CHROMIUM = installBrowser();
    const build = await single(bin('vite'), ['build', '--logLevel', 'warn']);
    // Without a build there is nothing to test, so its failure stands for the whole check.
    if (build.failed) return build;
    const report = join(results, 'browser.json');
    return counted(bin('playwright'), ['test'], report, ({ stats }) => ({
      passed: stats.expected + stats.flaky,
      failed: stats.unexpected,
    }));
  },
};

/** These run only when they are named. */
const special = {
  browsers: async () => {
    installOtherBrowsers();
    const build = await single(bin('vite'), ['build', '--logLevel', 'warn']);
    if (build.failed) return build;
    const report = join(results, 'browsers.json');
    return counted(
      process.execPath,
      ['--import', 'tsx', 'scripts/browsers/run.ts'],
      report,
      (counts) => counts,
    );
  },
};
const all = { ...checks, ...special };
/** What these wait for; all others run beside one another. */
const needs = { browser: ['content'], browsers: ['content', 'browser'] };

installPackages();
mkdirSync(results, { recursive: true });
const wanted = process.argv.slice(2);
/**
 * One wrong name stops the run before any check starts, so a typing error cannot pass for success.
 */
const unknown = wanted.filter((name) => !(name in all));
if (unknown.length > 0) {
  console.error(`No such check: ${unknown.join(', ')}. There are: ${Object.keys(all).join(', ')}.`);
  process.exit(1);
}

const counts = { passed: 0, failed: 0 };
const running = {};

async function check(name) {
  // A need that was not asked for has no entry in running, and awaiting undefined goes straight
  // on: "browser" alone does not start "content". A need that failed does not hold the check back
  // either.
  for (const other of needs[name] ?? []) await running[other];
  const start = Date.now();
  const { passed, failed, output } = await all[name]();
  counts.passed += passed;
  counts.failed += failed;
  if (output) console.log(output);
  const seconds = ((Date.now() - start) / 1000).toFixed(1);
  console.log(`${failed ? 'FAILED' : 'ok    '} ${name}: ${passed} passed in ${seconds} s`);
}

// Follows the order of all, not of the arguments, since check looks up its first need as soon as
// it is called: content must already be in running when browser starts. Without names the special
// checks are left out.
for (const name of Object.keys(all))
  if (wanted.length > 0 ? wanted.includes(name) : name in checks) running[name] = check(name);
await Promise.all(Object.values(running));
console.log(`${counts.passed} passed, ${counts.failed} failed`);
// Any failed count makes the exit code 1, by which a calling script sees the result.
process.exit(counts.failed ? 1 : 0);
