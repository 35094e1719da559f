import { SAMPLE_USER } from '../../server/sampleUser';

import { expect, test } from './app';

test.describe(() => {
  test.use({ isGuest: true });

  test('a code by SMS signs in, a wrong one does not, and signing out ends it', async ({ page, app }) => {
    await page.goto('/');
    await page.getByPlaceholder('请输入手机号').fill(SAMPLE_USER.phone);
    await page.getByText('获取验证码').click();
    await expect(page.getByText('60s')).toBeVisible();
    await page.getByRole('checkbox').click();

    await page.getByPlaceholder('请输入验证码').fill('000000');
    await page.getByRole('button', { name: '登 录' }).click();
    await expect(page.getByText('验证码错误或已过期')).toBeVisible();

    const code = /\d{6}/.exec(app.lastMessageTo(SAMPLE_USER.phone))![0];
    await page.getByPlaceholder('请输入验证码').fill(code);
    await page.getByRole('button', { name: '登 录' }).click();
    await expect(page.getByText('生命指数')).toBeVisible();

    await page.getByRole('tab', { name: '真我' }).click();
    await page.getByRole('button', { name: '设置', exact: true }).click();
    await page.getByText('退出登录').click();
    await page.getByRole('button', { name: '退出' }).last().click();
    await expect(page.getByRole('button', { name: '登 录' })).toBeVisible();
    await page.reload();
    await expect(page.getByRole('button', { name: '登 录' })).toBeVisible();
  });
});

test('a session that ended elsewhere leads back to the login and says so', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByText('生命指数')).toBeVisible();
  // A new login gets its key once; written later, it would bring the old session back.
  await expect.poll(() => page.evaluate(() => JSON.stringify(localStorage))).toContain('seal_key');

  // Past its end, and the service knows its refresh token no more.
  await page.evaluate(() => {
    const key = Object.keys(localStorage).find((name) => name.endsWith('-auth-token'))!;
    const session = JSON.parse(localStorage.getItem(key)!);
    localStorage.setItem(key, JSON.stringify({ ...session, refresh_token: 'gone', expires_at: 1 }));
  });
  await page.reload();
  await expect(page.getByText('登录状态已失效')).toBeVisible();
  await expect(page.getByRole('button', { name: '登 录' })).toBeVisible();
});

test('the service goes away and comes back without anyone being signed out', async ({ page, app }) => {
  await page.goto('/');
  await expect(page.getByText('生命指数')).toBeVisible();

  await app.stop();
  // Whoever gives up a screen whose code does not come is back where they were; later it opens.
  const profile = page.getByRole('tab', { name: '真我' });
  await profile.click();
  await page.getByRole('button', { name: '取消' }).click();
  await expect(page.getByText('生命指数')).toBeVisible();
  await profile.click();
  await expect(page.getByRole('heading', { name: '加载失败' })).toBeVisible();
  await app.start();
  await page.getByRole('button', { name: '重试' }).click();
  await expect(page.getByText('知夏').first()).toBeVisible();
});

test('the service reckons with the day of whoever asks', async ({ app }) => {
  const lunarDateIn = async (zone: string) => {
    const reply = await fetch(`${app.url}/api/v1/home/now`, { headers: { 'x-time-zone': zone } });
    return (await reply.json()).data.calendars.lunar.parts.date;
  };
  // Their clocks are 25 hours apart.
  const [ahead, behind, aheadAgain] = await Promise.all(
    ['Pacific/Kiritimati', 'Pacific/Pago_Pago', 'Pacific/Kiritimati'].map(lunarDateIn),
  );
  expect(behind).not.toBe(ahead);
  expect(aheadAgain).toBe(ahead);
});
