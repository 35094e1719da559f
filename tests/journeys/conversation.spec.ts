import type { Page } from '@playwright/test';

import { expect, test } from './app';
import { answered, ask, button, reopen } from './talk';

test.beforeEach(async ({ page }) => {
  await page.goto('/');
});

test('a typed question is answered, and the answer is heard, kept and shared', async ({ page }) => {
  await ask(page, '足三里在哪里');
  await answered(page);

  await button(page, '播放').click();
  await expect(button(page, '停止播放')).toBeVisible();
  await button(page, '收藏').click();
  await expect(page.getByText('已收藏到我的收藏')).toBeVisible();

  await button(page, '对话操作').click();
  await page.getByText('分享对话').click();
  await button(page, '系统分享（更多应用）').click();
  const [token] = /(?<=\/share\/)\S+/.exec(await page.getByText(/\/share\//).innerText())!;
  const shared = await page.request.get(`/api/v1/conversations/share/${token}`);
  expect(await shared.text()).toContain('足三里在哪里');
});

test('an answer can be stopped, asked for again, and goes on where it broke off', async ({ page }) => {
  await page.route('**/api/v1/chat', (route) => route.abort(), { times: 1 });
  await ask(page, '你好');
  await expect(page.getByText('抱歉，回复出现问题，请重试。')).toBeVisible();
  await button(page, '重试').click();
  await answered(page);

  await ask(page, '四季养生怎么做');
  await expect(page.getByText('立春')).toBeVisible();
  await button(page, '停止生成').click();
  await answered(page);

  await ask(page, '演练：说到一半停下');
  await expect(page.getByText(/睡眠门诊或神经内科看看。$/)).toBeVisible();
  await expect(page.getByText('请接着上文断点')).toHaveCount(0);
});

test('a conversation is found again with all that was asked in it', async ({ page }) => {
  await ask(page, '你好');
  await answered(page);
  await ask(page, '四季养生怎么做');
  await expect(button(page, '停止生成')).toBeVisible();
  await ask(page, '手脚也凉');
  await expect(page.getByText('后台智能体并行', { exact: true })).toBeVisible();
  await ask(page, '帮我制定3天的助眠计划');
  await expect(button(page, '应用到养生日历')).toBeVisible();

  // High enough to see all of it at once.
  await page.setViewportSize({ width: 390, height: 4000 });
  await reopen(page, '你好');
  for (const said of ['四季养生怎么做', '手脚也凉', '帮我制定3天的助眠计划']) {
    await expect(page.getByText(said, { exact: true })).toHaveCount(1);
  }
  await expect(button(page, '应用到养生日历')).toHaveCount(1);
});

test('several photos go with one question, and all of them are kept', async ({ page }) => {
  await button(page, '更多').last().click();
  const [album] = await Promise.all([page.waitForEvent('filechooser'), button(page, '相册').click()]);
  await album.setFiles(['assets/brand/logo.png', 'server/pictures/app-logo.png']);
  // A photo can be opened once it has been sent up.
  await expect(page.getByRole('button', { name: '查看图片', disabled: false })).toHaveCount(2);
  await ask(page, '这是什么');
  await answered(page);
  await expect(button(page, '查看图片')).toHaveCount(2);

  await reopen(page, '这是什么');
  await expect(button(page, '查看图片')).toHaveCount(2);
  await expect(page.getByText('这是什么', { exact: true })).toHaveCount(1);
});

test('a file is read, and its values are judged', async ({ page }) => {
  await button(page, '更多').last().click();
  const [files] = await Promise.all([page.waitForEvent('filechooser'), button(page, '文件').click()]);
  await files.setFiles({ name: '体检.txt', mimeType: 'text/plain', buffer: Buffer.from('空腹血糖 6.8') });
  await answered(page);
  await expect(page.getByText('体检.txt')).toBeVisible();
  await expect(page.getByText('6.8').first()).toBeVisible();
});

/** Resolves when the page has recorded for long enough to be understood: a busy machine's microphone wakes late. */
const hasRecorded = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>((resolve) => {
        const { start } = MediaRecorder.prototype;
        MediaRecorder.prototype.start = function (slice) {
          start.call(this, slice);
          setTimeout(resolve, 1500);
        };
      }),
  );

test('a held voice message is understood and answered', async ({ page }) => {
  await button(page, '切换到语音输入').click();
  await button(page, '按住说话').hover();
  const spoken = hasRecorded(page);
  await page.mouse.down();
  await expect(page.getByText('松开发送，上移取消')).toBeVisible();
  await spoken;
  await page.mouse.up();
  await expect(page).toHaveURL(/\/chat/);
  await answered(page);
});

test('a question can be about somebody of the family', async ({ page }) => {
  await page.getByRole('textbox').focus();
  await button(page, '为[本人]咨询').click();
  await page.getByText('林玉兰').locator('../..').getByRole('button', { name: '选择' }).click();
  const request = page.waitForRequest('**/api/v1/chat');
  await ask(page, '早餐吃什么');
  expect((await request).postDataJSON()).toMatchObject({ profile: '林玉兰' });
  await answered(page);
  await page.getByRole('textbox').focus();
  await expect(button(page, '为[林玉兰]咨询')).toBeVisible();
});

test('the simple home of the elder form leads into the conversation', async ({ page }) => {
  await page.goto('/mode');
  await page.getByText('切换到老人版').click();
  await page.getByRole('button', { name: /听我的方案/ }).click();
  await ask(page, '你好');
  await answered(page);
});
