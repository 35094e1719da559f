import { expect, test } from './app';
import { button } from './talk';

test('whoever is examined at home gets a report of it, and its advice into the calendar', async ({
  page,
}) => {
  test.slow();
  await page.goto('/');
  await page.goto('/ai-inquiry');
  await button(page, '确认无误，继续').click();
  await button(page, '确认，继续').click();
  await button(page, '继续（已接入数据）').click();

  const question = page.getByText('请确认是否准确采集到本处征象');
  await button(page, '拍照').click();
  await button(page, '不准确，重拍本处').click();
  await button(page, '拍照').click();
  await expect(question).toHaveText(/面部左侧/);
  await button(page, '准确，采集下一处').click();
  await button(page, '进入闻诊声音采集（已确认 1/9）').click();

  await button(page, '开始录制声音（8秒）').click();
  await button(page, '提前结束并识别').click();
  await button(page, '结合全部数据，进入主动问询').click();
  await button(page, '进入气味采集').click();
  await button(page, '未察觉明显气味，跳过本步').click();
  await button(page, '进入问诊').click();

  // What was found is known there, and nothing else: nobody has looked at the photo.
  await expect(page.getByText(/闻诊（声音）发现/)).toBeVisible();
  await expect(page.getByText(/· 面部左侧：/)).toHaveCount(0);
  await expect(page.getByText(/闻诊（气味）发现/)).toHaveCount(0);

  const open = page.getByText('可点选上方选项，或直接在下方输入回答');
  const report = page.getByRole('link', { name: /生命状态分析报告/ });
  for (;;) {
    await open.or(report).waitFor();
    if (await report.isVisible()) break;
    await open.locator('..').getByRole('button').first().click();
  }
  await report.click();
  await page.getByText('四诊辨识', { exact: true }).click();
  await expect(page.getByText('照片已留存，没有经过识别，不计入这次辨证。')).toBeVisible();
  await expect(page.getByText('本次未采集气味（此源缺失，按中性处理）')).toBeVisible();
  await page.getByText('养生方案', { exact: true }).click();
  await button(page, '一键添加至养生计划').click();
  await expect(page.getByText(/项养生任务已加入计划/)).toBeVisible();
});
