import { expect, test } from './app';

test.describe('the phone edition', () => {
  test('asks for a login and knows no page that nobody built', async ({ page }) => {
    await page.goto('/');
    await expect(page.getByRole('button', { name: '登 录' })).toBeVisible();
    expect(new URL(page.url()).pathname).toBe('/login');
  });
});
