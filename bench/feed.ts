// How smooth the community stays while one scrolls through 1,000 posts with pictures, beside the same page at rest, and
// whether somebody who has looked at a post finds their place again.
//   node --import ./server/register.mjs bench/feed.ts [folder of an exported standard edition]
import { mkdtempSync, readdirSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { buildApp } from '../scripts/buildApp';
import { openDatabase } from '../server/core/database';
import { HERE } from '../server/core/ownAddress';
import { SAMPLE_USER } from '../server/sampleUser';
import { startServer } from '../server/start/startServer';

const POSTS = 1000;
/** As fast as a thumb moves a page that is being looked at, and as it throws it on. */
const PACE = { read: 1200, throw: 6000 };
const SCREEN = { width: 390, height: 844 };

const dataDir = mkdtempSync(path.join(tmpdir(), 'bench-'));
const app = await startServer({ webDir: process.argv[2] ?? (await buildApp('standard')), dataDir });
publishPosts();
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await openFeed();

const rest = await watch(page, () => page.waitForTimeout(4000));
tell('at the beginning', await watch(page, () => scroll(12_000, PACE.read)));
while ((await lastNumberSeen()) > 400) await scroll(12_000, PACE.throw);
tell('after 600 posts', await watch(page, () => scroll(12_000, PACE.read)));

const before = await postInView(page);
await page.getByText(before.text, { exact: true }).last().click();
await page.getByText('动态详情').waitFor();
await page.waitForTimeout(1000);
await page.goBack();
await page.waitForTimeout(1000);
const after = await page.getByText(before.text, { exact: true }).last().boundingBox();
console.log(
  `back from a post, it stands ${Math.round((after?.y ?? Infinity) - before.y)} points from where it was`,
);
await browser.close();
await app.close();

function publishPosts() {
  const db = openDatabase(dataDir);
  const pictures = readdirSync(path.join(import.meta.dirname, '../server/pictures/moments')).filter((file) =>
    file.endsWith('.webp'),
  );
  const add = db.prepare(
    "INSERT INTO zoderer_posts (author_id, content, images, kind, created_at) VALUES (?, ?, ?, 'chat', ?)",
  );
  const now = Date.now();
  for (let number = 0; number < POSTS; number++) {
    // Each address is a picture of its own to the browser.
    const picture = `${HERE}/api/v1/assets/moments/${pictures[number % pictures.length]}?${number}`;
    const content = `第 ${number} 条：今早八段锦一遍，肩颈松快了些，继续坚持。`;
    add.run(SAMPLE_USER.id, content, JSON.stringify(number % 5 ? [picture] : []), now + number);
  }
  db.close();
}

async function openFeed(): Promise<Page> {
  const signIn = await fetch(`${app.url}/auth/v1/token?grant_type=password`, {
    method: 'POST',
    body: JSON.stringify({ email: SAMPLE_USER.email, password: SAMPLE_USER.password }),
  });
  const session = await signIn.text();
  const context = await browser.newContext({ viewport: SCREEN, locale: 'zh-CN' });
  await context.addInitScript((text) => localStorage.setItem('sb-127-auth-token', text), session);
  const opened = await context.newPage();
  await opened.goto(`${app.url}/zoderer`);
  await opened
    .getByText(/^第 \d+ 条/)
    .first()
    .waitFor();
  await opened.waitForTimeout(2000);
  return opened;
}

type Seen = Awaited<ReturnType<typeof watch>>;

function tell(where: string, { frames, worst, task, blank }: Seen) {
  console.log(
    `${where}: ${frames.toFixed(1)} frames a second while scrolling, ${rest.frames.toFixed(1)} at rest: ` +
      `${(frames / rest.frames).toFixed(2)} of them; ${worst} in the worst second; ` +
      `longest task ${task || 'under 50'} ms; an empty place in ${blank.toFixed(1)}% of the looks`,
  );
}

async function scroll(distance: number, speed: number) {
  const inspector = await page.context().newCDPSession(page);
  await inspector.send('Input.synthesizeScrollGesture', {
    ...{ x: SCREEN.width / 2, y: SCREEN.height / 2 },
    yDistance: -distance,
    speed,
    gestureSourceType: 'mouse',
  });
}

async function lastNumberSeen(): Promise<number> {
  const texts = await page.getByText(/^第 \d+ 条/).allTextContents();
  return Math.min(...texts.map((text) => Number(/\d+/.exec(text)![0])));
}

/** What the browser managed to draw while something went on. */
async function watch(watched: Page, act: () => Promise<void>) {
  await watched.evaluate(({ width, height }) => {
    const seen = { frames: [] as number[], tasks: [0], blanks: [] as boolean[], isOver: false };
    Object.assign(window, { seen });
    const isEmptyAt = (x: number) =>
      // More than the gap between two cards.
      [0, 30].every((down) => !document.elementFromPoint(x, height / 2 + down)?.closest('[role=button]'));
    const frame = (at: number) => {
      if (seen.frames.push(at) % 10 === 0)
        seen.blanks.push([0.25, 0.75].some((part) => isEmptyAt(width * part)));
      if (!seen.isOver) requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
    new PerformanceObserver((list) =>
      seen.tasks.push(...list.getEntries().map((task) => task.duration)),
    ).observe({
      type: 'longtask',
    });
  }, SCREEN);
  await act();
  return watched.evaluate(() => {
    const { seen } = window as unknown as {
      seen: { frames: number[]; tasks: number[]; blanks: boolean[]; isOver: boolean };
    };
    seen.isOver = true;
    const { frames, tasks, blanks } = seen;
    const seconds = Object.values(Object.groupBy(frames, (at) => Math.floor((at - frames[0]) / 1000))).slice(
      0,
      -1,
    );
    return {
      frames: ((frames.length - 1) * 1000) / (frames.at(-1)! - frames[0]),
      worst: Math.min(...seconds.map((second) => second!.length)),
      task: Math.round(Math.max(...tasks)),
      blank: (100 * blanks.filter(Boolean).length) / blanks.length,
    };
  });
}

/** The post in the middle of the screen. */
function postInView(watched: Page) {
  return watched.evaluate(() => {
    const post = [...document.querySelectorAll('div')].find((node) => {
      const { top } = node.getBoundingClientRect();
      return node.children.length === 0 && /^第 \d+ 条/.test(node.textContent) && top > 250 && top < 600;
    });
    return { text: post!.textContent!, y: post!.getBoundingClientRect().y };
  });
}
