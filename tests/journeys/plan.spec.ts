import { readParams } from '@/core/navigation/routeParams';

import { expect, test } from './app';
import { callServer } from './household';
import { answered, ask, button, reopen } from './talk';

test.beforeEach(async ({ page }) => {
  await page.goto('/');
});

test('a plan is made in the conversation and stands in the calendar', async ({ page }) => {
  // The app is closed once the question is kept, and before the plan is there.
  const making = '**/cultivation/plan/generate';
  await page.route(making, () => {});
  await ask(page, '帮我制定3天的助眠计划');
  await page.waitForURL((url) => !!readParams(Object.fromEntries(url.searchParams)).conversationId);
  await page.unroute(making);
  await page.reload();
  await button(page, '重试').click();
  await button(page, '应用到养生日历').click();
  await expect(button(page, '已应用到养生日历')).toBeDisabled();

  await reopen(page, '帮我制定3天的助眠计划');
  await expect(button(page, '已应用到养生日历')).toBeDisabled();
  // Late in the evening a plan begins on the next day.
  const firstDays = [0, 1].map((later) =>
    new Date(Date.now() + later * 86_400_000).toLocaleDateString('sv', { timeZone: 'Asia/Shanghai' }),
  );
  const shown = await Promise.all(
    firstDays.map((date) => callServer(page, 'GET', `/cultivation/daily?date=${date}`)),
  );
  expect(shown).toContainEqual(
    expect.objectContaining({
      planMeta: expect.objectContaining({ day: 1, totalDays: 3, title: '3天安睡计划' }),
    }),
  );
});

test('what an answer advises is put into the calendar, and not twice', async ({ page }) => {
  await ask(page, '睡不着怎么办');
  await answered(page);
  await button(page, '一键加入计划').click();
  const add = page.getByRole('button', { name: /^加入日历计划/ });
  await add.click();
  await expect(page.getByText('已加入养生日历')).toBeVisible();
  await button(page, '继续对话').click();

  await reopen(page, '睡不着怎么办');
  await button(page, '一键加入计划').click();
  await add.click();
  await expect(page.getByText('所选任务已在养生日历计划中')).toBeVisible();
});
