/**
 * The way into every command: installs what is missing and hands over to the named script under the
 * project's own Node.js. Plain JavaScript without dependencies, since it runs on a fresh clone with
 * whatever Node.js the machine has.
 */
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(import.meta.dirname ?? new URL('.', import.meta.url).pathname, '..');
const windows = process.platform === 'win32';

const readJson = (path) => {
  try {
    return JSON.parse(readFileSync(join(root, path), 'utf8'));
  } catch {
    return undefined;
  }
};

/** Compares what npm has installed with what the lock file asks for, so that a pull is enough to be up to date. */
function isInstalled() {
  const wanted = readJson('package-lock.json')?.packages ?? {};
  const present = readJson('node_modules/.package-lock.json')?.packages;
  if (!present) return false;
  return Object.entries(wanted).every(
    ([path, { version, optional }]) => path === '' || optional || present[path]?.version === version,
  );
}

function install() {
  const fresh = !existsSync(join(root, 'node_modules'));
  console.log(
    fresh ? 'Installing the packages of the project (once)…' : 'Installing packages that have changed…',
  );
  const { status } = spawnSync(
    'npm',
    [fresh ? 'ci' : 'install', '--no-audit', '--no-fund', '--loglevel=error'],
    {
      cwd: root,
      stdio: ['ignore', 'inherit', 'inherit'],
      shell: windows,
    },
  );
  if (status !== 0) {
    console.error('npm could not install the packages: see above. The first run needs the internet.');
    process.exit(1);
  }
}

function findNode() {
  const own = join(root, 'node_modules/node/bin', windows ? 'node.exe' : 'node');
  if (spawnSync(own, ['--version']).status === 0) return own;
  if (Number(process.versions.node.split('.')[0]) >= 24) return process.execPath;
  console.error(
    'The project runs on Node.js 24, which npm was kept from installing here. Run "npm rebuild node" or install Node.js 24 yourself.',
  );
  return process.exit(1);
}

if (!isInstalled()) install();

const node = findNode();
const [script, ...options] = process.argv.slice(2);
const child = spawn(node, [join(root, script), ...options], {
  cwd: root,
  stdio: 'inherit',
  // What is started from here finds the same Node.js and the tools of the project.
  env: {
    ...process.env,
    PATH: [join(node, '..'), join(root, 'node_modules/.bin'), process.env.PATH].join(windows ? ';' : ':'),
  },
});
// Ctrl-C reaches the child by itself; this process only waits for its end.
process.on('SIGINT', () => {});
process.on('SIGTERM', () => child.kill('SIGTERM'));
child.on('exit', (code, signal) => process.exit(code ?? (signal === 'SIGINT' ? 130 : 1)));
