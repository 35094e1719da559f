import { PEOPLE } from '../../server/household/people';
import { expect, test } from './app';
import { phoneOf } from './household';
import { button } from './talk';

test('a code lets a relative read what was ticked until it is revoked, and serves nobody else', async ({
  page,
  app,
  browser,
}) => {
  await page.goto('/authorization-qr');
  await page.getByRole('checkbox', { name: '异常预警' }).click();
  const issued = page.waitForResponse('**/qr/issue');
  await button(page, '生成授权二维码').click();
  const { ticket } = (await (await issued).json()).data;
  const scanned = `/authorization-qr?mode=confirm&ticket=${encodeURIComponent(ticket)}`;

  const sister = await phoneOf(PEOPLE.zhiqiu.phone, { app, browser });
  await sister.goto(scanned);
  await button(sister, '确认接受授权').click();
  await button(sister, '好的').click();
  await sister.goto('/authorization-center');
  await sister.getByRole('button', { name: /知夏\s*体征趋势/ }).click();
  await expect(sister.getByText(/近 7 天心率/)).toBeVisible();
  await expect(sister.getByText('异常预警')).toHaveCount(0);

  const husband = await phoneOf(PEOPLE.shenChuan.phone, { app, browser });
  await husband.goto(scanned);
  await expect(husband.getByText('该二维码已被使用或已作废')).toBeVisible();

  await page.goto('/authorization-center');
  await button(page, '撤销授权').first().click();
  await expect(page.getByText(/撤销后知秋将立即无法查看/)).toBeVisible();
  await button(page, '撤销').click();
  await expect(page.getByText('知秋', { exact: true })).toHaveCount(1);
  await sister.reload();
  await expect(sister.getByText('暂无生效中的授权')).toBeVisible();
  await expect(sister.getByText('授权给我的')).toHaveCount(0);
});
