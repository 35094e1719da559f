import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { button, reopen } from './talk';

/** The microphone of a journey only beeps, and without a pause: a tap ends what it says, and here stands what that is. */
async function speak(page: Page, text: string) {
  await page.route(
    '**/chat/voice',
    async (route) => {
      const response = await route.fetch();
      const { data } = await response.json();
      await route.fulfill({ response, json: { code: 0, data: { ...data, text } } });
    },
    { times: 1 },
  );
  const listening = page.getByText(/^正在聆听/);
  await expect(listening).toBeVisible();
  const start = Date.now();
  await expect.poll(() => Date.now() - start).toBeGreaterThan(900);
  await listening.click();
  await expect(page.getByText(text, { exact: true })).toBeVisible();
  await expect(page.getByText(/正在说话/)).toBeVisible();
}

test('a call is left for the conversation, taken up again, and ends in it with all that was said', async ({
  page,
}) => {
  await page.goto('/');
  await button(page, '更多').last().click();
  await button(page, '打电话').click();
  await expect(page.getByText(/很高兴接到你的电话/)).toBeVisible();
  await speak(page, '晚上睡不着怎么办');

  await button(page, '最小化').click();
  await expect(page).toHaveURL(/\/chat/);
  await expect(page.getByText('晚上睡不着怎么办', { exact: true })).toHaveCount(1);
  await button(page, '返回通话').click();
  await page.getByText('澄岚正在说话…轻触可打断').click();
  await speak(page, '早餐吃什么');
  await expect(page.getByText(/很高兴接到你的电话/)).toHaveCount(1);

  await button(page, '挂断').click();
  await expect(page).toHaveURL(/\/chat/);
  await expect(button(page, '返回通话')).toHaveCount(0);
  const said = async () => {
    for (const text of ['晚上睡不着怎么办', '早餐吃什么'])
      await expect(page.getByText(text, { exact: true })).toHaveCount(1);
  };
  await said();
  await reopen(page, '晚上睡不着怎么办');
  await said();
});
