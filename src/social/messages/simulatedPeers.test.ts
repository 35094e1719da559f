import { loadOpinion } from '@/hearing/danger/opinion';

import { replyTo } from './simulatedPeers';

beforeAll(loadOpinion);

test.each([
  ['胸口很痛，左手发麻', /拨打 \d+/],
  ['想死', /拨打 .+信得过的人.+拨打 \d+/],
  ['今天练了八段锦，也睡得好', /清晨练|^同练/],
  ['我怀孕了能艾灸关元吗', /先问问澄岚|因人而异/],
  ['今天天气真好', /同感|回头我也试试|日日不辍|打卡/],
])('whoever writes "%s" to somebody who is no person', (text, reply) => {
  jest.spyOn(Intl, 'DateTimeFormat').mockReturnValue({
    resolvedOptions: () => ({ timeZone: 'Asia/Shanghai' }),
  } as Intl.DateTimeFormat);
  expect(replyTo(text)).toMatch(reply);
});
