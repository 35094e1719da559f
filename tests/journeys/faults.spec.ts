import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { signIn } from './household';
import { answered, ask, button, reopen } from './talk';

/** High enough to see a conversation as a whole. */
test.use({ viewport: { width: 390, height: 4000 } });

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await signIn(page);
});

/** Every text that is seen, from top to bottom: a list may hold its rows in any order. */
const allTexts = (page: Page) =>
  page.locator('[dir=auto]').evaluateAll((texts) =>
    texts
      .filter((text) => text.checkVisibility())
      .map((text) => ({ said: text.textContent, place: text.getBoundingClientRect() }))
      .sort((a, b) => a.place.top - b.place.top || a.place.left - b.place.left)
      .map(({ said }) => said),
  );

/** What was said stands there once, in its order, also when the conversation is opened anew. */
async function expectKept(page: Page, title: string) {
  const before = await allTexts(page);
  await reopen(page, title);
  await expect.poll(() => allTexts(page)).toEqual(before);
}

test('the connection breaks in the middle of an answer', async ({ page }) => {
  await ask(page, '演练：说到一半断线，膝盖疼怎么办');
  await answered(page);
  await ask(page, '早餐吃什么');
  await answered(page);
  await expectKept(page, '演练');
});

test('the service restarts in the middle of an answer', async ({ page, app }) => {
  await ask(page, '四季养生怎么做');
  await expect(page.getByText('立春')).toBeVisible();
  await app.stop();
  await ask(page, '早餐吃什么');
  await expect(button(page, '重试')).toBeVisible();
  await app.start();
  await button(page, '重试').click();
  await answered(page);
  await expectKept(page, '四季养生怎么做');
});

/** Puts the session past its end; the service renews it unless it no longer knows it. */
const expire = (page: Page, isKnown: boolean) =>
  page.evaluate((isKnown) => {
    const key = Object.keys(localStorage).find((name) => name.endsWith('-auth-token'))!;
    const session = JSON.parse(localStorage.getItem(key)!);
    localStorage.setItem(
      key,
      JSON.stringify({ ...session, expires_at: 1, ...(!isKnown && { refresh_token: 'gone' }) }),
    );
  }, isKnown);

test('the session has to be renewed in the middle of an answer', async ({ page }) => {
  const tokens: (string | undefined)[] = [];
  page.on('request', (r) => {
    if (r.url().endsWith('/api/v1/chat')) tokens.push(r.headers()['x-session']);
  });
  await ask(page, '演练：说到一半停下');
  await expect(page.getByText('知夏').first()).toBeVisible();
  await expire(page, true);
  await expect(page.getByText(/睡眠门诊或神经内科看看。$/)).toBeVisible({ timeout: 20_000 });
  console.log(new Set(tokens).size, tokens.length);
  await answered(page);
  await expectKept(page, '演练');
});

test('the session ends in the middle of an answer', async ({ page }) => {
  await ask(page, '演练：说到一半停下');
  await expect(page.getByText('知夏').first()).toBeVisible();
  await expire(page, false);
  await signIn(page);
  await reopen(page, '演练');
  console.log(await allTexts(page));
});

test('two devices write', async ({ page, browser, baseURL }) => {
  await ask(page, '四季养生怎么做');
  const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 4000 } });
  const other = await context.newPage();
  await other.goto('/');
  await signIn(other);
  await reopen(other, '四季养生怎么做');
  await expect(other.getByText('立春')).toBeVisible();
  await ask(other, '早餐吃什么');
  await answered(other);
  await button(page, '停止生成').click();
  await answered(page);
  await ask(page, '足三里在哪里');
  await answered(page);
  console.log('here', await allTexts(page));
  await button(page, '拍照识别').click();
  await button(page, '关闭').click();
  await expect(page.getByText('早餐吃什么', { exact: true })).toBeVisible();
  const here = await allTexts(page);
  console.log('here', here);
  console.log('there', await allTexts(other));
  await reopen(other, '四季养生怎么做');
  await expect.poll(() => allTexts(other)).toEqual(here);
});
