import { screen } from '@testing-library/react-native';
import { refusal, renderScreen, type Replies } from 'tests/renderScreen';

import { LuckScreen } from './LuckScreen';

const today = {
  date: '2026年3月9日',
  ganzhiDate: '辛未日',
  isJieqiToday: false,
  jieqi: { name: '惊蛰', feature: '阳气升发', next: { name: '春分', days: 12 } },
  wuyun: { yearGanzhi: '丙午', suiYun: '水运太过', siTian: '少阴君火', zaiQuan: '阳明燥金' },
  bazi: {},
  match: { type: '比和', desc: '与你同气', influence: '同路' },
  luck: {
    level: '慎',
    levelColor: '#D0742A',
    stars: 0,
    score: 58,
    mainComment: '宜慢半拍',
    classicRef: '《素问》',
    dominantWuxing: '水',
    lucky: { time: '亥时', direction: '北', color: '玄蓝' },
    yi: ['出行'],
    ji: ['动土'],
    healthTip: '早睡'.repeat(30),
  },
  luckyAttributes: [],
};

const open = (replies: Replies) => renderScreen(<LuckScreen />, { replies });

test('without a plan of its own the day gives one task, once; then the button leads to it', async () => {
  const { asked, press, place } = await open({
    'GET /luck/today': today,
    'POST /luck/personal-tip': refusal(500, '稍后再试'),
    'POST /cultivation/custom-tasks': {},
  });
  await screen.findByText('加入养生计划', undefined, { timeout: 4000 });
  await press('加入养生计划');
  await screen.findByText('1 项今日专属任务已同步到养生日历，可每日打卡');
  await press('继续查看');
  await press('已加入·查看');
  expect(place().path).toBe('/cultivation');
  expect(asked('POST /cultivation/custom-tasks')).toEqual([
    {
      tasks: [
        {
          taskName: '今日水运调护',
          taskBrief: '早睡'.repeat(20),
          taskType: '起居作息',
          practiceTime: '亥时',
          effectLabel: '顺时',
        },
      ],
      sourceExcerpt: '今日运气专属方案（辛未日）',
    },
  ]);
});

test('a day that cannot be read says why', async () => {
  await open({ 'GET /luck/today': refusal(500, '历法正在校准') });
  expect(await screen.findByText('历法正在校准')).toBeTruthy();
  expect(screen.getByText('返回')).toBeTruthy();
});
