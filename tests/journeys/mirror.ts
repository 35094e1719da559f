import type { Page } from '@playwright/test';

import { SAMPLE_USER } from '../../server/sampleUser';

/** Nobody has to read, to pose or to listen here: what the page does at people's pace goes this many times as fast. */
export const hurry = (page: Page, times: number) =>
  page.addInitScript((factor) => {
    const { setTimeout: wait } = window;
    const { play } = HTMLMediaElement.prototype;
    // What may last longer is patience with the network, which is no faster than elsewhere.
    const isForPeople = (ms: number) => ms < 10_000;
    const pass = (work: () => void, ms = 0, ...given: unknown[]) =>
      wait(work, isForPeople(ms) ? ms / factor : ms, ...given);
    Object.assign(window, { setTimeout: pass });
    HTMLMediaElement.prototype.play = function () {
      this.playbackRate = Math.min(factor, 16);
      return play.call(this);
    };
  }, times);

export const press = (page: Page, name: string) => page.getByRole('button', { name }).click();

export const wake = (page: Page) => press(page, '轻触镜面唤醒');

/** Links the mirror to the sample store. */
export async function logIn(page: Page, lastMessageTo: (phone: string) => string): Promise<void> {
  await press(page, '门店');
  await page.getByLabel('手机号').fill(SAMPLE_USER.phone);
  await press(page, '获取验证码');
  await page.getByText('验证码已发送').waitFor();
  await page.getByLabel('验证码').fill(/\d{6}/.exec(lastMessageTo(SAMPLE_USER.phone))![0]);
  await press(page, '登录门店账号');
  await page.getByText('已绑定', { exact: true }).waitFor();
  await press(page, '关闭');
}

export async function fileCustomer(page: Page, name: string): Promise<void> {
  await press(page, '选择客户档案，开始接待');
  await press(page, '手动建档');
  await page.getByLabel('姓名').fill(name);
  await page.getByLabel('出生日期').fill('1988-09-12');
  await page.getByLabel('出生时刻').fill('07:20');
  await press(page, '建档并接待');
}

/** Files a new customer and begins their session. */
export async function receive(page: Page, name: string): Promise<void> {
  await fileCustomer(page, name);
  await press(page, '开始辨证');
}

/** Goes along with a customer's session until their report is shown. */
export async function attendSession(page: Page, { photos }: { photos: 'taken' | 'skipped' }): Promise<void> {
  const skip = page.getByRole('button', { name: '跳过这张' });
  const answer = page.getByRole('group').getByRole('button').first();
  const report = page.getByRole('button', { name: '下载 PDF' });
  const next = photos === 'skipped' ? skip.or(answer) : answer;
  for (;;) {
    await next.or(report).first().waitFor({ timeout: 60_000 });
    if (await report.isVisible()) return;
    // What is asked may be over before it is tapped.
    await next
      .first()
      .click({ timeout: 2000 })
      .catch(() => {});
  }
}
