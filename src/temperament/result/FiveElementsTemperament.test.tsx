import { screen } from '@testing-library/react-native';
import { refusal, renderScreen } from 'tests/renderScreen';

import { ELEMENT_WELLNESS } from '../wellness/elementWellness';

import { FiveElementsTemperament } from './FiveElementsTemperament';
import { quotationOf } from './temperamentApi';

const OTHER = { code: '金岳', name: '瑾瑜', desc: '石上清泉' };
const TYPE = {
  element: '水',
  code: '水君',
  elegantName: '玄渊',
  fullName: '太阴水形人',
  colorHex: '#4A78B5',
  particleColor: '#9CC3F5',
  persona: '别人看棋，你看天气',
  tags: [],
  source: 'specified',
  constitution: '水形之人',
  radarData: [{ name: '洞察度', value: 92, max: 100 }],
  classicText: '《灵枢》：“水形之人”',
  modernTranslation: '',
  modernDesc: '',
  physicalTraits: [],
  growthTips: [],
  coreDrive: '先把自己站稳',
  highFitJobs: [],
  lowFitJobs: [],
  loveMode: { desc: '', redFlags: [], sweetSpots: [] },
  wealthView: '',
  soulMate: OTHER,
  nemesis: OTHER,
  bestPartner: { career: '', competition: '' },
  luckyElements: { color: '玄蓝', number: 1, direction: '北', material: '玻璃', plant: '水仙' },
  poem: { content: '微妙玄通\n深不可识', author: '《老子》' },
};

test('a practice of the type’s element goes into the calendar once, and one that is refused can be tried again', async () => {
  const [practice] = ELEMENT_WELLNESS.水[0].items;
  const queries: unknown[] = [];
  let isReached = false;
  const { asked, press } = await renderScreen(<FiveElementsTemperament />, {
    params: { code: '水君', key: 'muJun' },
    replies: {
      'GET /life-archive/temperament': (_: unknown, query: unknown) => {
        queries.push(query);
        return TYPE;
      },
      'GET /cultivation/custom-tasks': { tasks: [] },
      'POST /cultivation/custom-tasks': () => (isReached ? { added: 1 } : refusal(500, '')),
    },
  });
  await press('现在去定制');
  await press(practice.name);
  await press('添加到养生日历');
  await press('好的');
  expect(screen.getByText('添加到养生日历')).toBeOnTheScreen();
  expect(queries).toEqual([{ code: '水君' }]);

  isReached = true;
  await press('添加到养生日历');
  await screen.findByText(`「${practice.name}」已加入每日计划，去养生页可以查看和打卡`);
  await press('好的');
  await press('已在养生日历中');
  await screen.findByText(`「${practice.name}」已在你的养生日历里啦`);
  expect(asked('POST /cultivation/custom-tasks')).toHaveLength(2);
  expect(asked('POST /cultivation/custom-tasks')[1]).toMatchObject({
    tasks: [{ taskName: practice.name, taskType: '饮食调理' }],
    sourceExcerpt: '五行气质·玄渊（水行养生方案）',
  });
});

test.each([
  ['《灵枢》：“木形之人，比于上角：似于苍帝。”', '木形之人，比于上角：似于苍帝。'],
  ['Lingshu: "wood"', 'wood'],
  ['Lingshu : « bois »', 'bois'],
  ['Линшу: «Осень легка, лето нет: тогда болеют».', 'Осень легка, лето нет: тогда болеют.'],
  ['没有冒号', ''],
  [undefined, ''],
])('of the passage %s the card quotes %s', (passage, quotation) => {
  expect(quotationOf(passage)).toBe(quotation);
});
