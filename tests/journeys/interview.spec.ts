import { expect, test } from './app';
import { callServer } from './household';
import { ask, button, reopen } from './talk';

test('an inquiry asks in the conversation, by choice or in own words, and its report is kept there', async ({
  page,
}) => {
  await page.goto('/');
  const handOver = new URLSearchParams({ inquiryInterview: '1', inquiryFindings: '["舌淡，边有齿痕"]' });
  await page.goto(`/chat?${handOver}`);
  await expect(page.getByText('· 舌淡，边有齿痕')).toBeVisible();

  const open = page.getByText('可点选上方选项，或直接在下方输入回答');
  const report = page.getByRole('link', { name: /生命状态分析报告/ });
  await open.waitFor();
  await ask(page, '天一冷手脚就凉');
  for (;;) {
    await open.or(report).waitFor();
    if (await report.isVisible()) break;
    await open.locator('..').getByRole('button').first().click();
  }
  const found = await report.textContent();

  await page.setViewportSize({ width: 390, height: 4000 });
  await reopen(page, 'AI探询');
  await expect(page.getByText('天一冷手脚就凉', { exact: true })).toHaveCount(1);
  await expect(report).toHaveText(found!);
});

test('a new user photographs a hand, hears what it shows, and is not sent to do it again', async ({
  page,
}) => {
  await page.goto('/');
  await callServer(page, 'POST', '/onboarding/reset');
  await page.reload();
  await page.getByRole('link', { name: '下一步' }).click();
  await button(page, '去拍照识别').click();
  await expect(page.getByRole('radio', { name: '手象' })).toBeChecked();
  await button(page, '拍照').click();
  await expect(page.getByText('中医望诊 · 手象分析')).toBeVisible();
  await button(page, '重新拍摄').click();
  await button(page, '关闭').click();
  await expect(page.getByText('生命指数')).toBeVisible();
  await expect(page.getByText(/体验一次「拍照识别手象」/)).toHaveCount(0);
  expect(await callServer(page, 'GET', '/onboarding')).toMatchObject({ handDone: true });
});
