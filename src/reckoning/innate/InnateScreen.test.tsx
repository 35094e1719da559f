import { screen } from '@testing-library/react-native';
import { refusal, renderScreen } from 'tests/renderScreen';

import { InnateScreen } from './InnateScreen';

const innate = { innate: '火', current: '土', change: 'evolving' };
const reading = {
  bazi: { pillars: [], dayAnalysis: '身强' },
  riZhu: { stem: '丁', wuxing: '火', yinYang: '阴', xiYongShen: ['水'], jiShen: ['木'] },
  dominantWuxing: '火',
  innateConstitution: {
    code: '火君',
    title: '丹霄君子',
    fullName: '火君·丹霄',
    element: '火',
    yinyang: '太阳',
  },
  innateWuxingEnergy: [{ element: '火', value: 56, color: '#D9644A' }],
  innateFeatures: { advantages: [], weaknesses: [], healthTendency: [] },
  comparison: {
    matchScore: 39,
    matchLevel: '有距离',
    matchComment: '',
    interpretation: '常回来看看',
    energySimilarity: 61,
    currentConstitution: { title: '磐石君子', element: '土' },
    currentEnergy: [],
    detail: { wuxing: innate, strength: innate, weakness: innate },
  },
  wisdom: '',
  classicFull: '',
  wuyunYear: '庚午年',
};

test('a birth far from today is announced, compared, and takes its care into the calendar', async () => {
  const { asked, press } = await renderScreen(<InnateScreen />, {
    replies: { 'GET /innate/profile': reading, 'POST /cultivation/custom-tasks': {} },
  });
  await screen.findByText('逆天改命者，正在觉醒');
  await screen.findByText('查看详细对比', undefined, { timeout: 4000 });
  await press('查看详细对比');
  // What is not known of today counts as nothing.
  expect(await screen.findByLabelText('火·今 0%')).toBeTruthy();
  expect(asked('POST /fubao/tasks/innate_constitution/complete')).toHaveLength(1);
  await press('加入养生计划');
  await screen.findByText('4 项火行调养任务已同步到养生日历，可每日打卡');
  expect(asked('POST /cultivation/custom-tasks')).toEqual([
    expect.objectContaining({ sourceExcerpt: '天生气质·丹霄君子（火行先天调养方案）' }),
  ]);
});

test('without a birthday the way leads to the profile', async () => {
  const reason = '请先补全出生日期';
  const { press, place } = await renderScreen(<InnateScreen />, {
    replies: { 'GET /innate/profile': refusal(400, reason) },
  });
  expect(await screen.findByText(reason)).toBeTruthy();
  await press('去补全生日');
  expect(place().path).toBe('/life-archive-profile');
});

test('a chart that could not be loaded can be asked for again', async () => {
  const { asked, press } = await renderScreen(<InnateScreen />, {
    replies: { 'GET /innate/profile': refusal(500, '排盘服务繁忙') },
  });
  expect(await screen.findByText('排盘服务繁忙')).toBeTruthy();
  expect(screen.queryByText('去补全生日')).toBeNull();
  const before = asked('GET /innate/profile').length;
  await press('重试');
  expect(asked('GET /innate/profile').length).toBeGreaterThan(before);
});
