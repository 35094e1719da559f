import { expect, test } from './app';
import { callServer } from './household';
import { button } from './talk';

test('what is bought with points is ordered once though its answer got lost, and comes back when cancelled', async ({
  page,
}) => {
  const points = async () => {
    const overview = await callServer(page, 'GET', '/fubao/overview');
    return (overview as { consumableZeri: number }).consumableZeri;
  };
  await page.goto('/shop');
  const before = await points();
  await page
    .getByRole('button', { name: /玫瑰陈皮茶/ })
    .last()
    .click();
  await button(page, '立即购买').click();
  await page.getByPlaceholder('详细收货地址').fill('滨江区江南大道 288 号');
  await page.getByRole('radio', { name: /福宝抵扣/ }).click();

  await page.route('**/shop/orders', async (route) => void (await route.fetch(), await route.abort()), {
    times: 2,
  });
  await button(page, '提交订单').click();
  await expect(page.getByText('没有收到答复')).toBeVisible();
  await button(page, '知道了').click();
  await button(page, '提交订单').click();
  await expect(page.getByText('已支付成功，商家将尽快发货')).toBeVisible();
  await button(page, '查看订单').click();
  await expect(page.getByText('待发货', { exact: true })).toHaveCount(3);
  expect(await points()).toBe(before - 420);

  await button(page, '取消订单').first().click();
  await button(page, '确定').click();
  await expect.poll(points).toBe(before);
});
