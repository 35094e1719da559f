import { expect, test } from './app';
import { button } from './talk';

test('a friend without an account meets the user over a link, and both see what comes of it', async ({
  page,
  browser,
}) => {
  await page.goto('/life-archive-constitution');
  await button(page, '更多功能').click();
  const created = page.waitForResponse('**/match/sessions');
  await page.getByText('邀请好友配对').click();
  const { code } = (await (await created).json()).data;
  const link = `${new URL(page.url()).origin}/match?code=${code}`;

  const friend = await (await browser.newContext()).newPage();
  await friend.goto(link);
  await expect(friend.getByText('「知夏」邀你共测五行契合')).toBeVisible();
  for (const [place, text] of Object.entries({ 怎么称呼你: '阿澈', 年: '1990', 月: '2', 日: '3' })) {
    await friend.getByPlaceholder(place, { exact: true }).fill(text);
  }
  await button(friend, '开始配对').click();
  await expect(friend.getByText('气质匹配度')).toBeVisible();

  await page.goto(link);
  await expect(page.getByText('阿澈', { exact: true })).toBeVisible();
});
