import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { signIn } from './household';
import { answered, ask, button, reopen } from './talk';

// High enough to see a conversation as a whole.
test.use({ viewport: { width: 390, height: 4000 } });

test.beforeEach(async ({ page }) => {
  await page.goto('/');
});

/** Every text that is seen, from top to bottom: a list may hold its rows in any order. */
const textsOn = (page: Page) =>
  page.locator('[dir=auto]').evaluateAll((texts) =>
    texts
      .filter((text) => text.checkVisibility())
      .map((text) => ({ said: text.textContent, place: text.getBoundingClientRect() }))
      .sort((a, b) => a.place.top - b.place.top || a.place.left - b.place.left)
      .map(({ said }) => said),
  );

/** Whoever opens the conversation anew finds what was said in it, neither more nor less. */
async function expectKept(page: Page, title: string) {
  // Whoever has sent something is back in the field, which makes room for typing.
  await page.evaluate(() => (document.activeElement as HTMLElement | null)?.blur());
  await expect(page.getByText('查看档案')).toHaveCount(0);
  const texts = await textsOn(page);
  await reopen(page, title);
  await expect.poll(() => textsOn(page)).toEqual(texts);
}

test('the code of the chat does not arrive at first, and the answered question is loaded anew', async ({
  page,
}) => {
  await page.route('**/chat-*.js', (route) => route.abort());
  await ask(page, '你好');
  await expect(button(page, '重试')).toBeVisible();
  await page.unroute('**/chat-*.js');
  await button(page, '重试').click();
  await answered(page);
  const texts = await textsOn(page);
  await page.reload();
  await expect.poll(() => textsOn(page)).toEqual(texts);
});

test('the connection breaks in the middle of an answer', async ({ page }) => {
  await ask(page, '演练：说到一半断线，膝盖疼怎么办');
  await button(page, '继续回答').click();
  await answered(page);
  await ask(page, '足三里在哪里');
  await answered(page);
  await expectKept(page, '演练');
});

test('the service restarts in the middle of an answer', async ({ page, app }) => {
  await ask(page, '演练：说到一半没声音，膝盖疼怎么办');
  await expect(page.getByText(/今天去医院/)).toBeVisible();
  await app.stop();
  await ask(page, '足三里在哪里');
  await expect(page.getByText('恢复连接后会自动发送')).toBeVisible();
  await app.start();
  await answered(page);
  await button(page, '继续回答').click();
  await answered(page);
  await expectKept(page, '演练');
});

/** Puts the session past its end. The service renews it by a refresh token that it knows. */
const expireSession = (page: Page, change: { refresh_token?: string } = {}) =>
  page.evaluate((change) => {
    const key = Object.keys(localStorage).find((name) => name.endsWith('-auth-token'))!;
    const session = JSON.parse(localStorage.getItem(key)!);
    localStorage.setItem(key, JSON.stringify({ ...session, expires_at: 1, ...change }));
  }, change);

test('the token expires in the middle of an answer', async ({ page }) => {
  const nextRequest = () => page.waitForRequest('**/api/v1/chat');
  const [first] = await Promise.all([nextRequest(), ask(page, '演练：说到一半停下')]);
  await expect(page.getByText(/^知夏/)).toBeVisible();
  const [second] = await Promise.all([nextRequest(), expireSession(page)]);
  expect(second.headers()['x-session']).not.toBe(first.headers()['x-session']);
  await answered(page);
  await expect(page.getByText(/睡眠门诊或神经内科看看。$/)).toBeVisible();
  await expectKept(page, '演练');
});

test('the session ends in the middle of an answer', async ({ page }) => {
  await ask(page, '演练：说到一半停下');
  await expect(page.getByText(/^知夏/)).toBeVisible();
  await expireSession(page, { refresh_token: 'gone' });
  await signIn(page);
  await reopen(page, '演练');
  await expect(page.getByText('演练：说到一半停下', { exact: true })).toHaveCount(1);
  await expect(page.getByText(/^知夏/)).toHaveCount(1);
});

test('two devices write to one conversation', async ({ page: phone, browser, app }) => {
  const tablet = await browser.newPage({
    baseURL: app.url,
    storageState: await app.signedIn(),
    viewport: { width: 1024, height: 4000 },
  });

  await ask(phone, '四季养生怎么做');
  await expect(phone.getByText('立春')).toBeVisible();
  await reopen(tablet, '四季养生怎么做');
  await ask(tablet, '早餐吃什么');
  await button(phone, '停止生成').click();
  await ask(phone, '足三里在哪里');
  await Promise.all([answered(phone), answered(tablet)]);

  // Each is laid aside and taken up again.
  for (const page of [phone, tablet]) {
    for (const state of ['hidden', 'visible']) {
      await page.evaluate((value) => {
        Object.defineProperty(document, 'visibilityState', { value, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, state);
    }
    const questions = ['四季养生怎么做', '早餐吃什么', '足三里在哪里'];
    const asked = async () => (await textsOn(page)).filter((text) => questions.includes(text!));
    await expect.poll(asked).toEqual(questions);
  }
});
