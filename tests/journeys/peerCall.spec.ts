import type { Page } from '@playwright/test';

import { expect, test, type RunningApp } from './app';
import { button } from './talk';

const FRIEND = '13800000002';

/** Signs the sample user's friend in by SMS; gives their id and what their browser holds. */
async function friendOf(app: RunningApp) {
  const ask = async (path: string, body: object) =>
    (await fetch(`${app.url}/auth/v1/${path}`, { method: 'POST', body: JSON.stringify(body) })).text();
  const phone = `+86${FRIEND}`;
  await ask('otp', { phone });
  const token = /\d{6}/.exec(app.lastMessageTo(FRIEND))![0];
  const value = await ask('verify', { phone, token, type: 'sms' });
  const session = { name: 'sb-127-auth-token', value };
  return {
    id: JSON.parse(value).user.id as string,
    storageState: { cookies: [], origins: [{ origin: app.url, localStorage: [session] }] },
  };
}

/** How many pictures move on the page. */
const pictures = (page: Page) =>
  page.evaluate(
    () => [...document.querySelectorAll('video')].filter((v) => v.videoWidth && v.currentTime).length,
  );

test('two people see one another, and their conversation keeps how each call came out', async ({
  app,
  page,
  browser,
}) => {
  const friend = await friendOf(app);
  const theirs = await browser.newContext({ baseURL: app.url, storageState: friend.storageState });
  const [phone, tablet] = [await theirs.newPage(), await theirs.newPage()];
  for (const device of [phone, tablet]) {
    const isReachable = device
      .waitForEvent('websocket')
      .then((socket) => socket.waitForEvent('framereceived'));
    await device.goto('/');
    await isReachable;
  }

  await page.goto(`/zoderer-chat?peerId=${friend.id}`);
  await button(page, '视频通话').click();
  await expect(button(tablet, '接听')).toBeVisible();
  await button(phone, '接听').click();
  for (const side of [page, phone]) await expect.poll(() => pictures(side)).toBe(2);
  // Whoever answers by keys goes on from there.
  await expect(phone.locator(':focus').getByText('挂断')).toBeVisible();
  // It was answered on the other one.
  await expect(button(tablet, '接听')).toHaveCount(0);
  await button(phone, '挂断').click();
  await expect(page.getByText(/视频通话 · 通话时长/)).toBeVisible();

  await button(page, '语音通话').click();
  await button(phone, '拒绝').click();
  await expect(page.getByText(/语音通话 · 对方已拒绝/)).toBeVisible();
  await expect(button(tablet, '接听')).toHaveCount(0);
  await theirs.close();
});
