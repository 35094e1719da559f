import type { Browser, Page } from '@playwright/test';

import { SAMPLE_USER } from '../../server/sampleUser';

import type { RunningApp } from './app';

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

/** The app as somebody of the household has it on their own phone. */
export async function phoneOf(phone: string, { app, browser }: { app: RunningApp; browser: Browser }) {
  const ask = async (path: string, body: object) =>
    (await fetch(`${app.url}/auth/v1/${path}`, { method: 'POST', body: JSON.stringify(body) })).text();
  await ask('otp', { phone });
  const token = /\d{6}/.exec(app.lastMessageTo(phone))![0];
  const session = { name: 'sb-127-auth-token', value: await ask('verify', { phone, token, type: 'sms' }) };
  const storageState = { cookies: [], origins: [{ origin: app.url, localStorage: [session] }] };
  return (await browser.newContext({ storageState, baseURL: app.url })).newPage();
}
