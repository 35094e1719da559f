import { expect, test } from './app';
import { signIn } from './household';

test.use({ isGuest: true });

test('the phone edition asks for a login, then opens on its four tabs', async ({ page }) => {
  await page.goto('/nowhere');
  await expect(page.getByRole('button', { name: '登 录' })).toBeVisible();

  await signIn(page);
  await expect(page.getByText('生命指数')).toBeVisible();
  for (const tab of ['澄岚', '灵境', '气场', '真我']) {
    await expect(page.getByRole('tab', { name: tab, selected: tab === '澄岚' })).toBeVisible();
  }
  await page.goto('/nowhere');
  await page.getByRole('link', { name: '返回首页' }).click();
  await expect(page.getByText('生命指数')).toBeVisible();
});

test.describe(() => {
  test.use({ variant: 'viroza', viewport: { width: 1080, height: 1920 } });

  test('the mirror starts in its console, whatever the address of the login says', async ({ page }) => {
    for (const path of ['/', '/login', '/register']) {
      await page.goto(path);
      await expect(page).toHaveURL(/\/variant-home/);
      await expect(page.getByRole('button', { name: /唤醒/ })).toHaveCount(1);
    }
  });
});

test.describe(() => {
  test.use({ variant: 'auto', viewport: { width: 1280, height: 720 } });

  test('the car starts in its grid, behind the login', async ({ page }) => {
    await page.goto('/');
    await signIn(page);
    await expect(page).toHaveURL(/\/variant-home/);
  });
});
