import { expect, test } from './app';

test.use({ variant: 'viroza' });

test('a customer talks with the mirror and takes the record along', async ({ page }) => {
  await page.goto('/viroza-realtime');
  await expect(page.getByText('正在说')).toBeVisible();
  const greeting = '你好，我在镜子这边。请坐稳，我们一起歇一会儿。';
  await expect(page.getByText(greeting)).toBeVisible();
  await expect(page.getByText('我在听')).toBeVisible();

  await page.getByRole('button', { name: '挂断' }).click();
  await expect(page.getByText('本次对话已结束')).toBeVisible();
  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: '保存为 PDF 并发送' }).click();
  expect((await download).suggestedFilename()).toMatch(/^澄岚康养报告_魔镜实时对话_.*\.pdf$/);

  await page.getByRole('button', { name: '完成' }).click();
  await expect(page.getByRole('button', { name: '轻触镜面唤醒' })).toBeVisible();
});
