import type { Page } from '@playwright/test';

import { expect, test } from './app';

/** The colour behind the middle of the screen's upper edge. */
const paperOf = (page: Page) =>
  page.evaluate(() => {
    const layers = document.elementsFromPoint(innerWidth / 2, 2);
    const colours = layers.map((layer) => getComputedStyle(layer).backgroundColor);
    return colours.find((colour) => /^rgb\(/.test(colour));
  });

test('language, theme and skin change the frame at once and survive a restart', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: '真我' }).click();
  await page.getByRole('button', { name: '设置', exact: true }).click();

  await page.getByText('主题皮肤').last().click();
  const light = await paperOf(page);
  await page.getByText('木 · 青生').click();
  await expect.poll(() => paperOf(page)).not.toBe(light);
  await page.getByRole('radio', { name: '玄黑' }).click();
  await expect.poll(() => paperOf(page)).toBe('rgb(13, 13, 18)');

  await page.goto('/settings-language');
  await page.getByText('English', { exact: true }).click();
  await expect(page.getByText('Life Index')).toBeVisible();
  // The screen beneath had been drawn and loaded in Chinese.
  await expect(page.getByText(/\p{Script=Han}/u).filter({ visible: true })).toHaveCount(0);

  await page.reload();
  await expect(page.getByText('Life Index')).toBeVisible();
  expect(await paperOf(page)).toBe('rgb(13, 13, 18)');
});
