import { PEOPLE } from '../../server/household/people';
import { expect, test } from './app';
import { phoneOf } from './household';
import { button } from './talk';

test('a friend is asked before they are told of an alert', async ({ page, app, browser }) => {
  await page.goto('/vital-alert');
  await button(page, '添加接收人').click();
  await page.getByRole('checkbox', { name: PEOPLE.shenChuan.name }).click();
  await expect(page.getByText('等待对方同意')).toBeVisible();

  const friend = await phoneOf(PEOPLE.shenChuan.phone, { app, browser });
  await friend.goto('/cultivation');
  await button(friend, '同意接收').click();
  await button(page, '发送测试预警').click();
  await expect(page.getByRole('dialog').getByText('已发出，对方还没看')).toBeVisible();
});

test('a relative is told of an alert wherever they are in the app, until they have read it', async ({
  page,
  app,
  browser,
}) => {
  await page.goto('/vital-alert');
  await button(page, '添加接收人').click();
  await page.getByRole('checkbox', { name: PEOPLE.zhiqiu.name }).click();
  await button(page, '发送测试预警').click();
  await expect(page.getByRole('dialog').getByText('已发出，对方还没看')).toBeVisible();

  const sister = await phoneOf(PEOPLE.zhiqiu.phone, { app, browser });
  await sister.goto('/cultivation');
  const alert = sister.getByRole('dialog', { name: '澄岚健康预警 · 测试' });
  await expect(alert.getByText(/这是一条测试预警/)).toBeVisible();
  const isRead = sister.waitForResponse(
    (reply) => reply.request().method() === 'PATCH' && reply.url().includes('zoderer_messages'),
  );
  await alert.getByRole('button', { name: '我已知悉' }).click();
  await isRead;
  const hasLooked = sister.waitForResponse(/zoderer_messages\?.*alert_metric\.not\.is\.null/);
  await sister.reload();
  await hasLooked;
  await expect(alert).toHaveCount(0);
  await expect(page.getByRole('dialog').getByText('1 人已看到')).toBeVisible({ timeout: 15_000 });
});
