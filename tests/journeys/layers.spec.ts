import { expect, test } from './app';
import { button } from './talk';

test('a menu gives way to what it opens, and each way back closes one layer', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: '灵境' }).click();
  await expect(page).toHaveURL(/cultivation/);
  const more = button(page, '更多').filter({ visible: true });
  for (const name of ['日期跳转', '时间安排', '清除任务']) {
    await more.click();
    await page.getByRole('menuitem', { name }).click();
    await expect(page.getByRole('menuitem')).toHaveCount(0);
    await expect(page.getByRole('dialog').locator(':focus')).toHaveCount(1);
    // The page itself stays: no navigation ends that could be waited for.
    await page.goBack({ timeout: 500 }).catch(() => {});
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(more).toBeFocused();
  }
});
