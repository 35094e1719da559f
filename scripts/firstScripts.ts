import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import type { BuildVariant } from '../src/core/config/variant';

const SCRIPTS = '/_expo/static/js/web';

/** The routes whose code the first picture needs, for somebody who is signed in and for a stranger. */
const FIRST_ROUTES: Record<BuildVariant, { member: string[]; stranger: string[] }> = {
  viroza: { member: ['_layout', 'variant-home'], stranger: ['_layout', 'variant-home'] },
  standard: { member: ['_layout', 'index'], stranger: ['_layout', 'login'] },
  auto: { member: ['_layout', 'variant-home'], stranger: ['_layout', 'login'] },
};

/**
 * The bundler cuts the code into some two hundred pieces, and the entry asks for those of the first screen only when it
 * runs itself. Here they become one script that the page fetches together with the entry.
 */
export function joinFirstScripts(folder: string, variant: BuildVariant) {
  const { member, stranger } = FIRST_ROUTES[variant];
  const [forMember, forStranger] = [member, stranger].map((routes) => joined(folder, routes));
  const choice = `
    var isMember = false;
    try { isMember = Object.keys(localStorage).some(function (key) { return /-auth-token$/.test(key); }); } catch (e) {}
    document.write('<script defer src="' + (isMember ? '${forMember}' : '${forStranger}') + '"><\\/script>');`;
  // A store's mirror and a car begin elsewhere than the phone's tabs, whose code they can do without.
  const start =
    variant === 'standard'
      ? ''
      : `if (location.pathname === '/') history.replaceState(null, '', '/variant-home');`;
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  writeFileSync(page, html.replace(/<script src="[^"]*\/entry-/, `<script>${start}${choice}</script>$&`));
}

/** Writes the code of these routes into one file and gives its address. */
function joined(folder: string, routes: string[]): string {
  const files = filesOf(folder, routes);
  const code = files.map((file) => readFileSync(path.join(folder, file), 'utf8').replace(/^\/\/#.*$/gm, ''));
  // Tells the loader that it need not fetch them.
  const arrived = `${JSON.stringify(files)}.forEach(function (file) {
    (globalThis.__expo_chunk_completion__ = globalThis.__expo_chunk_completion__ || new Set()).add(new URL(file, document.baseURI).href);
  });`;
  const text = [...code, arrived].join('\n');
  const name = `${SCRIPTS}/first-${createHash('md5').update(text).digest('hex')}.js`;
  writeFileSync(path.join(folder, name), text);
  return name;
}

/** The entry holds, for each route, the list of the files that it needs; the route's own comes first. */
function filesOf(folder: string, routes: string[]): string[] {
  const entry = readdirSync(path.join(folder, SCRIPTS)).find((file) => /^entry-.*\.js$/.test(file))!;
  const lists =
    readFileSync(path.join(folder, SCRIPTS, entry), 'utf8').match(/\["\/_expo[^"]*"(,"[^"]*")*\]/g) ?? [];
  const wanted = lists
    .map((list) => JSON.parse(list) as string[])
    .filter(([own]) => routes.some((route) => new RegExp(`/${route}-[0-9a-f]{32}\\.js$`).test(own)));
  if (wanted.length < routes.length) throw new Error(`The code of ${routes.join(', ')} was not found.`);
  return [...new Set(wanted.flat())];
}
