import { loadOpinion } from '@/hearing/danger/opinion';

import { replyTo } from './simulatedPeers';

beforeAll(loadOpinion);

test.each([
  ['胸口很痛，左手发麻', /拨打 \d+/],
  ['想死', /拨打 .+信得过的人.+拨打 \d+/],
  ['今天练了八段锦，肩膀有点酸', /^[^\d]+问澄岚。$/],
  ['我怀孕了能艾灸关元吗', /^[^\d]+问澄岚。$/],
])('whoever writes "%s" to somebody who is no person', (text, reply) => {
  jest.spyOn(Intl, 'DateTimeFormat').mockReturnValue({
    resolvedOptions: () => ({ timeZone: 'Asia/Shanghai' }),
  } as Intl.DateTimeFormat);
  expect(replyTo(text)).toMatch(reply);
});
