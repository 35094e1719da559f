import { matchDuzoreProducts } from './duzoreMatch';
import { duzoreUserState } from './duzoreUserState';

const at = (month: number, hour: number, minute = 0) => new Date(2026, month - 1, 15, hour, minute);

test('a product is judged by the person, the hour and the season', () => {
  const state = duzoreUserState('土形之人', at(8, 12));
  const porridge = {
    id: 'a',
    name: '山药薏米粉',
    price: 1,
    category: '健脾祛湿',
    element_tags: ['土'],
    recommend_score: 45,
  };
  const plain = { id: 'b', name: '杯子', price: 1, recommend_score: -10 };
  const others = ['c', 'd'].map((id) => ({ ...plain, id, recommend_score: 80 }));
  const [best, ...rest] = matchDuzoreProducts([plain, ...others, porridge], state, 3);
  expect(best).toMatchObject({
    id: 'a',
    match_score: 65,
    match_reasons: ['与你的先天气质（土）同频', '应当前时令（长夏）', '归类标签含「土」'],
  });
  expect(rest.map(({ id, match_score }) => [id, match_score])).toEqual([
    ['c', 5],
    ['d', 5],
  ]);
});

test.each([
  ['水火之间', at(12, 23, 30), { element: '火', shichen: '子时', season: '冬' }],
  [null, at(3, 0, 59), { element: null, shichen: '子时', season: '春' }],
  ['平和', at(9, 22, 59), { element: null, shichen: '亥时', season: '秋' }],
])('%s, %s', (label, now, state) => {
  expect(duzoreUserState(label, now)).toMatchObject(state);
});
