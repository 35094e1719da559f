import { readdirSync } from 'node:fs';
import path from 'node:path';

import type { BrowserContext } from '@playwright/test';
import axe from 'axe-core';

import { PEOPLE } from '../../server/household/people';

import { expect, test } from './app';
import { lacksOfPage } from './lacks';
import { answered, ask, reopen } from './talk';

const ROUTES = readdirSync(path.join(__dirname, '../../src/routes'))
  .filter((file) => /^[a-z].*\.tsx$/.test(file))
  .map((file) => `/${path.parse(file).name}`);

/** What reading needs of each screen, by eye or by ear. Browsers scroll by keys themselves. */
const RULES: axe.RunOptions = {
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'],
  rules: { 'scrollable-region-focusable': { enabled: false } },
  resultTypes: ['violations'],
};
/** A turning circle has its words beside it. */
const SEEN_ALONE = '[role=progressbar]:not([aria-label])';

/** What has loaded has its title and stands still for a moment. */
const HAS_COME = () => {
  const shown = document.body.innerText;
  const isStill = shown === document.body.dataset.shown && !document.querySelector('.arrival:empty');
  document.body.dataset.shown = shown;
  return isStill && [...document.querySelectorAll('h1')].some((title) => title.checkVisibility());
};

/** Reads the screens one after the other, three at a time, and gives what they lack. */
async function lacksOf(context: BrowserContext, screens: readonly string[]): Promise<string[]> {
  await context.addInitScript(axe.source);
  const left = [...screens];
  const found: string[] = [];
  const scan = async () => {
    const page = await context.newPage();
    await page.goto('/');
    for (let route = left.shift(); route; route = left.shift()) {
      // As the browser's own way back does, without loading the app anew.
      await page.evaluate((to) => {
        // The screen before must not pass for this one.
        delete document.body.dataset.shown;
        history.pushState(null, '', to);
        dispatchEvent(new PopStateEvent('popstate'));
      }, route);
      // One that never gets a title is read as it is, and named for that.
      await page.waitForFunction(HAS_COME, null, { polling: 300, timeout: 20_000 }).catch(() => {});
      const { violations } = await page.evaluate(
        ([rules, without]) =>
          (globalThis as unknown as { axe: typeof axe }).axe.run({ exclude: [without] }, rules),
        [RULES, SEEN_ALONE] as const,
      );
      for (const { id, nodes } of violations) found.push(`${route} ${id}: ${nodes[0].html}`);
      for (const lack of await page.evaluate(lacksOfPage)) found.push(`${route} ${lack}`);
    }
  };
  await Promise.all([scan(), scan(), scan()]);
  return found;
}

/** The page of a post that is there. */
async function pageOfPost(context: BrowserContext): Promise<string> {
  const page = await context.newPage();
  await page.goto('/zoderer');
  const rows = await page.waitForResponse((reply) => reply.url().includes('/zoderer_posts?') && reply.ok());
  const [{ id }] = (await rows.json()) as { id: string }[];
  await page.close();
  return `/zoderer-post?postId=${id}`;
}

/** Pages of one thing: without it they say no more than that it is missing. */
const OF_ONE = [
  `/zoderer-user?userId=${PEOPLE.shenChuan.id}`,
  `/zoderer-chat?peerId=${PEOPLE.shenChuan.id}`,
  '/connector-detail?key=taobao',
];

test('every screen can be read, by eye and by a screen reader, and gone through by keys and fingers', async ({
  context,
}) => {
  // There are many, and a busy machine reads them slowly.
  test.slow();
  const screens = [
    '/',
    '/cultivation',
    '/zoderer',
    '/profile',
    ...ROUTES,
    ...OF_ONE,
    await pageOfPost(context),
  ];
  expect(await lacksOf(context, screens)).toEqual([]);
});

/** What the other editions have of their own. */
const OWN = [
  { variant: 'viroza', viewport: { width: 1080, height: 1920 } },
  { variant: 'auto', viewport: { width: 1280, height: 720 } },
] as const;
for (const edition of OWN) {
  test.describe(() => {
    test.use(edition);

    test(`so can those of ${edition.variant}`, async ({ context }) => {
      expect(await lacksOf(context, ['/variant-home', '/viroza', '/voice-call'])).toEqual([]);
    });
  });
}

test('danger is said at once, and every answer when it is whole', async ({ page }) => {
  const said: string[] = [];
  await page.exposeFunction('hear', (words: string, { priority }: { priority: string }) =>
    said.push(`${priority}: ${words}`),
  );
  await page.addInitScript('document.ariaNotify = hear');
  await page.goto('/');
  await ask(page, '我爸胸口剧痛');
  await answered(page);
  expect(said).toEqual([expect.stringMatching(/^high: .*120.{0,3}$/), expect.stringMatching(/^normal: /)]);
});

test('by keys alone one opens a screen and comes back to where one was', async ({ page }) => {
  await page.goto('/settings');
  const row = page.getByRole('button', { name: '实名认证' });
  await row.press('Enter');
  await expect(page.getByRole('heading', { name: '实名认证' })).toBeFocused();
  await expect(page).toHaveTitle(/实名认证/);
  await page.goBack();
  await expect(row).toBeFocused();
});

test('who listens to what was said hears it in its order, and from whom', async ({ page }) => {
  const heard = async () => (await page.getByRole('main').ariaSnapshot()).replaceAll(/\s*- (text: )?/g, ' ');
  await reopen(page, '妈妈膝盖怕冷，怎样护养');
  await expect
    .poll(heard)
    .toMatch(/"我的消息" 妈妈膝盖怕冷.* 澄岚的消息 .*膝.*"我的消息" 那吃什么好 澄岚的消息 .*奶/);

  await page.goto(`/zoderer-chat?peerId=${PEOPLE.shenChuan.id}`);
  await expect.poll(heard).toMatch(/"沈川的消息" 我来接一禾.*"我的消息" 好.*"沈川的消息" 妈那边的护膝到了/);
});
