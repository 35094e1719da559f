// Makes a fresh clone ready and does nothing on a ready one. Runs on the machine's own Node, 20 or newer.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const root = path.dirname(import.meta.dirname);
const run = (command, args, options = {}) =>
  execFileSync(command, args, { cwd: root, stdio: 'inherit', ...options });

installPackages();
if (process.argv.includes('--browser')) installBrowser();

function installPackages() {
  const wanted = createHash('sha256')
    .update(readFileSync(path.join(root, 'package-lock.json')))
    .digest('hex');
  const stamp = path.join(root, 'node_modules', '.installed');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === wanted) return;
  console.log('Installing packages …');
  run('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error']);
  const node = path.join(root, 'node_modules/.bin/node');
  if (spawnSync(node, ['--version']).status !== 0) {
    throw new Error('npm installed no Node of its own: allow the install script of the package "node".');
  }
  writeFileSync(stamp, wanted);
}

function installBrowser() {
  if (process.env.CHROMIUM || isOnPath('chromium')) return;
  const isDebianRoot = process.getuid?.() === 0 && isOnPath('apt-get');
  if (!isDebianRoot) {
    console.error('The journeys need Chromium: install it, or name its path in CHROMIUM.');
    process.exit(1);
  }
  console.log('Installing Chromium …');
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  run('apt-get', ['update', '-qq'], { env });
  run('apt-get', ['install', '-y', '-qq', 'chromium', 'fonts-noto-cjk'], {
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
}

function isOnPath(command) {
  return spawnSync('sh', ['-c', `command -v ${command}`]).status === 0;
}
