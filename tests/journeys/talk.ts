import type { Page } from '@playwright/test';

import { expect } from './app';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** Writes into the field of the screen that is seen, and sends it. */
export async function ask(page: Page, question: string) {
  await page.getByRole('textbox').fill(question);
  await button(page, '发送').click();
}

/** The signs below the newest answer come when nothing more will. */
export const answered = (page: Page) => expect(button(page, '播放')).toBeVisible();

/** Leaves the conversation and finds it in the sidebar of the home. */
export async function reopen(page: Page, title: string) {
  await page.goto('/');
  await page.getByRole('button', { name: '侧边栏' }).click();
  await page.getByRole('dialog', { name: '侧边栏' }).getByRole('button', { name: title }).click();
  await expect(page).toHaveURL(/\/chat/);
}
