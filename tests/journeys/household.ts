import type { Page } from '@playwright/test';

import { SAMPLE_USER } from '../../server/sampleUser';

/** Signs the sample user in by e-mail, from wherever the app has sent a stranger. */
export async function signIn(page: Page): Promise<void> {
  await page.getByRole('tab', { name: '邮箱登录' }).click();
  await page.getByPlaceholder('请输入邮箱').fill(SAMPLE_USER.email);
  await page.getByPlaceholder('请输入密码').fill(SAMPLE_USER.password);
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: '登 录' }).click();
  await page.getByPlaceholder('请输入密码').waitFor({ state: 'detached' });
}

/** Calls the service as whoever is signed in on the page, for what no screen of this app does. */
export async function callServer(page: Page, method: string, path: string): Promise<unknown> {
  const token = await page.evaluate(() => {
    const key = Object.keys(localStorage).find((name) => name.endsWith('-auth-token'))!;
    return JSON.parse(localStorage.getItem(key)!).access_token as string;
  });
  const reply = await page.request.fetch(`/api/v1${path}`, { method, headers: { 'x-session': token } });
  return (await reply.json()).data;
}
