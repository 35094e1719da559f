import { PEOPLE } from '../../server/household/people';
import { expect, test } from './app';
import { phoneOf } from './household';
import { button } from './talk';

test('a friend answers what somebody did today, and what was written without a network reaches them once', async ({
  page,
  app,
  browser,
}) => {
  await page.goto('/zoderer');
  await page.getByRole('tab', { name: '印记', exact: true }).click();
  await button(page, '艾灸').click();
  await expect(page.getByText('今日已打卡')).toBeVisible();

  const friend = await phoneOf(PEOPLE.shenChuan.phone, { app, browser });
  await friend.goto(`/zoderer-user?userId=${PEOPLE.zhixia.id}`);
  await friend
    .getByText(/艾灸足三里/)
    .first()
    .click();
  await friend.getByPlaceholder(/说点什么/).fill('灸后别吹风');
  await friend.keyboard.press('Enter');
  await expect(friend.getByText('灸后别吹风')).toBeVisible();

  await page.reload();
  await page.getByRole('button', { name: /^消息 \d/ }).click();
  await page.getByText('沈川 评论了你的动态').click();
  await expect(page.getByText('评论（1）')).toBeVisible();

  await page.goto(`/zoderer-chat?peerId=${PEOPLE.shenChuan.id}`);
  await expect(page.getByText(/冰箱里有山药/)).toBeVisible();
  await page.context().setOffline(true);
  await page.getByPlaceholder('发消息…').fill('刚在电梯里');
  await button(page, '发送').click();
  await expect(page.getByText('刚在电梯里')).toBeVisible();
  await friend.goto(`/zoderer-chat?peerId=${PEOPLE.zhixia.id}`);
  await expect(friend.getByText(/冰箱里有山药/)).toBeVisible();
  await expect(friend.getByText('刚在电梯里')).toHaveCount(0);

  await page.context().setOffline(false);
  await expect(friend.getByText('刚在电梯里')).toBeVisible();
  for (const side of [page, friend]) await expect(side.getByText('刚在电梯里')).toHaveCount(1);
});

test('whoever is reported is heard no more and does not learn it, until they are let in again', async ({
  page,
  app,
  browser,
}) => {
  const friend = await phoneOf(PEOPLE.shenChuan.phone, { app, browser });
  await friend.goto(`/zoderer-chat?peerId=${PEOPLE.zhixia.id}`);
  const write = async (words: string) => {
    const sent = friend.waitForResponse(
      (reply) => reply.url().includes('zoderer_messages') && reply.request().method() === 'POST',
    );
    await friend.getByPlaceholder('发消息…').fill(words);
    await button(friend, '发送').click();
    expect((await sent).status()).toBe(201);
    await expect(friend.getByText(words)).toBeVisible();
  };

  await page.goto(`/zoderer-chat?peerId=${PEOPLE.shenChuan.id}`);
  await button(page, '更多').click();
  await page.getByText('不再接收', { exact: true }).click();
  await button(page, '举报并不再接收').click();
  await button(page, '好的').click();
  await expect(page.getByText('你已不再接收 TA 的消息')).toBeVisible();
  await write('为什么不理我');

  await page.goto('/safety-privacy');
  await button(page, '恢复').click();
  await expect(button(page, '恢复')).toHaveCount(0);
  await write('晚上吃什么');
  await page.goto(`/zoderer-chat?peerId=${PEOPLE.shenChuan.id}`);
  await expect(page.getByText('晚上吃什么')).toBeVisible();
  await expect(page.getByText('为什么不理我')).toHaveCount(0);
});
