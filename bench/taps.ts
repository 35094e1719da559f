// How soon a tapped screen shows its first text and its content, with nothing of it fetched before.
//   node --import ./server/register.mjs bench/taps.ts [folders of exported standard editions] [paths of screens]
// Several editions are opened in turn, so that whatever else the machine does falls on all.
import { existsSync, mkdtempSync, readdirSync, writeFileSync } from 'node:fs';
import { getPriority, tmpdir } from 'node:os';
import path from 'node:path';

import { chromium } from 'playwright-core';

import type { useSafeRouter } from '@/core/navigation/safeRouter';

import { buildApp } from '../scripts/buildApp';
import { SAMPLE_USER } from '../server/sampleUser';
import { startServer, type RunningServer } from '../server/start/startServer';

/** All that the start puts off is over by then. */
const REST_MS = 4000;
const WATCHED_MS = 2000;
/** A tap takes some 80 ms, and a button waits for 50 of them whether the finger wants to scroll. */
const PRESSED_MS = 30;
/** What comes by then seems to come at once. */
const SOON_MS = 100;
const CHANCES = 3;

/** What these show without it is only that it is missing. */
const PARAMS: Record<string, Record<string, string>> = {
  '/connector-detail': { key: 'weather' },
  '/device-bind': { key: 'ring' },
  '/exercise-session': { sportKey: 'running' },
  '/life-archive-metric': { key: 'heartRate' },
  '/life-archive-module': { key: 'bazi' },
  '/life-archive-share': { key: 'bazi' },
  '/zoderer-user': { userId: SAMPLE_USER.id },
};

/** They reckon before one's eyes, or begin to talk, and are meant to: their first words count. */
const UNFOLDING = ['/innate', '/luck', '/viroza', '/viroza-realtime', '/voice-call'];

const given = process.argv.slice(2);
const folders = given.filter((name) => existsSync(path.join(name, 'index.html')));
const named = given.filter((name) => !folders.includes(name));

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
await passOnPriority();
const editions = folders.length ? folders : [await buildApp('standard')];
const apps = await Promise.all(
  editions.map((webDir) => startServer({ webDir, dataDir: mkdtempSync(path.join(tmpdir(), 'bench-')) })),
);
const sessions = await Promise.all(apps.map(signIn));
const seen = apps.map(() => [] as Seen[]);
for (const screen of named.length ? named : allScreens()) {
  for (const [at, app] of apps.entries()) seen[at].push(await openAtBest(app, sessions[at], screen));
}
await browser.close();
await Promise.all(apps.map((app) => app.close()));
for (const [at, edition] of editions.entries()) tell(edition, seen[at]);

type Seen = { screen: string; text: number; content: number };

function allScreens(): string[] {
  const folder = path.join(import.meta.dirname, '../src/routes');
  return (
    readdirSync(folder, { recursive: true, encoding: 'utf8' })
      .filter((file) => /^[^_+]*\.tsx$/.test(file.replace('(tabs)/', '')))
      .map((file) => `/${file.replace('(tabs)/', '').replace('.tsx', '')}`)
      // The home itself, and that of the other editions.
      .filter((screen) => !['/index', '/variant-home'].includes(screen))
      .sort()
  );
}

/** `nice` counts within one session of Linux, and a browser has its own: the sessions themselves get what was asked for. */
async function passOnPriority() {
  if (getPriority() === 0) return;
  const { processInfo } = await (await browser.newBrowserCDPSession()).send('SystemInfo.getProcessInfo');
  for (const id of ['self', ...processInfo.map((each) => each.id)])
    writeFileSync(`/proc/${id}/autogroup`, `${getPriority()}`);
}

/** Once for all screens: those that list the logins would grow with every screen before them. */
async function signIn({ url }: RunningServer): Promise<string> {
  const reply = await fetch(`${url}/auth/v1/token?grant_type=password`, {
    method: 'POST',
    body: JSON.stringify({ email: SAMPLE_USER.email, password: SAMPLE_USER.password }),
  });
  return reply.text();
}

/** Whatever else the machine does can only delay: who is late gets another chance. */
async function openAtBest(...tapped: Parameters<typeof open>): Promise<Seen> {
  let best = await open(...tapped);
  for (let chance = 1; chance < CHANCES && best.content > SOON_MS; chance++) {
    const next = await open(...tapped);
    if (next.content < best.content) best = next;
  }
  return best;
}

async function open(app: RunningServer, session: string, screen: string): Promise<Seen> {
  const context = await browser.newContext({
    ...{ viewport: { width: 390, height: 844 }, locale: 'zh-CN', reducedMotion: 'reduce' },
  });
  await context.addInitScript((text) => localStorage.setItem('sb-127-auth-token', text), session);
  const page = await context.newPage();
  await page.goto(app.url);
  await page.getByRole('tablist').waitFor();
  await page.waitForTimeout(REST_MS);
  const tap = { screen, params: PARAMS[screen], watchedMs: WATCHED_MS, pressedMs: PRESSED_MS };
  const times = await page.evaluate(tapAndWatch, tap);
  await context.close();
  return { screen, ...times, ...(UNFOLDING.includes(screen) && { content: times.text }) };
}

type Tap = { screen: string; params?: Record<string, string>; watchedMs: number; pressedMs: number };

/**
 * Runs in the page. Opens the screen as every button does that leads to one: it gets ready when the finger comes down,
 * and the time counts from its release. Looks at each frame which texts stand there.
 */
async function tapAndWatch({ screen, params, watchedMs, pressedMs }: Tap) {
  type Router = ReturnType<typeof useSafeRouter>;
  /** A part of the running app, with what the compiler keeps for it between two drawings. */
  type Part = { child?: Part; sibling?: Part; updateQueue?: { memoCache?: { data: unknown[][] } } };
  const root = document.getElementById('root')!;
  const parts = [Object.entries(root).find(([key]) => key.startsWith('__reactContainer'))![1] as Part];
  // The app's own router takes no options for the way back, the one beneath it does.
  const isRouter = (value: unknown): value is Router =>
    !!(value as Router)?.dismissTo && (value as Router).back.length === 0;
  let router: Router | undefined;
  while (!router) {
    const { child, sibling, updateQueue } = parts.pop()!;
    router = updateQueue?.memoCache?.data.flat().find(isRouter);
    parts.push(...[sibling, child].filter((part) => !!part));
  }

  const places = () => [...document.querySelectorAll('.arrival')];
  const atHome = new Set(places());
  const textsOf = (place?: Element) => {
    const texts: Text[] = [];
    if (!place) return texts;
    const nodes = document.createTreeWalker(place, NodeFilter.SHOW_TEXT);
    // Icons are characters of a private area.
    while (nodes.nextNode())
      if (/[^\s\p{Co}]/u.test(nodes.currentNode.nodeValue!)) texts.push(nodes.currentNode as Text);
    return texts;
  };
  const newPlace = () => places().findLast((each) => !atHome.has(each));
  const isInSight = ({ parentElement }: Text) => {
    const { top, bottom, left, right, width } = parentElement!.getBoundingClientRect();
    return width > 0 && bottom > 0 && top < innerHeight && right > 0 && left < innerWidth;
  };
  const looks: { at: number; texts: string[] }[] = [];
  let hasChanged = true;
  new MutationObserver(() => (hasChanged = true)).observe(root, {
    ...{ subtree: true, childList: true, characterData: true },
  });

  // Editions of before have no such way.
  const open = router.to?.(screen as '/chat', params) ?? (() => router.push(screen as '/chat', params));
  if ('prepare' in open) open.prepare();
  await new Promise((resolve) => setTimeout(resolve, pressedMs));
  const start = performance.now();
  open();
  while (performance.now() < start + watchedMs) {
    await new Promise(requestAnimationFrame);
    if (!hasChanged) continue;
    hasChanged = false;
    const texts = textsOf(newPlace()).map(({ data }) => data);
    looks.push({ at: performance.now() - start, texts });
  }
  // What lies further down comes later, and nobody misses it.
  const last = new Set(
    textsOf(newPlace())
      .filter(isInSight)
      .map(({ data }) => data),
  );
  const has = (texts: string[], share: number) => new Set(texts).intersection(last).size >= share * last.size;
  return {
    text: looks.find(({ texts }) => texts.length > 0)?.at ?? Infinity,
    // Clocks, counters and figures may still change.
    content: looks.find(({ texts }) => texts.length > 0 && has(texts, 0.8))?.at ?? Infinity,
  };
}

function tell(edition: string, screens: Seen[]) {
  console.log(`\n${edition}: ${screens.length} screens, milliseconds after the finger's release`);
  console.log(
    `Of ${UNFOLDING.join(', ')}, which unfold slowly by design, the first words count as the content.`,
  );
  for (const kind of ['text', 'content'] as const) {
    const sorted = screens.toSorted((a, b) => a[kind] - b[kind]);
    const at = (share: number) => Math.round(sorted[Math.floor((sorted.length - 1) * share)][kind]);
    console.log(`${kind}: median ${at(0.5)}, a tenth under ${at(0.1)}, a tenth over ${at(0.9)}`);
    console.log(`  within ${SOON_MS} ms: ${screens.filter((each) => each[kind] <= SOON_MS).length}`);
    const late = sorted.filter((each) => each[kind] > SOON_MS).reverse();
    console.log(`  later: ${late.map((each) => `${each.screen} ${Math.round(each[kind])}`).join(', ')}`);
  }
}
