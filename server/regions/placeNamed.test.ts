import { countriesIn, placeIn } from './abroad';
import { placeNamed } from './placeNamed';

test.each([
  ['浙江省 杭州市 滨江区', { name: '滨江区', admin1: '浙江省' }],
  ['杭州', { name: '杭州市' }],
  ['老家（东经116°23′，北纬39°54′）', { name: '老家', latitude: 39.9, admin1: '北京市', country: '中国' }],
  ['外婆家（西经73°59′，北纬40°45′）', { name: '外婆家', latitude: 40.75, country: '' }],
  ['错处（东经20°0′，北纬120°0′）', undefined],
  ['不知何处', undefined],
])('%s is found where it lies', (text, place) => {
  if (place) expect(placeNamed(text)).toMatchObject(place);
  else expect(placeNamed(text)).toBeUndefined();
});

test.each([
  ['浙江省 杭州市', 'Hangzhou, Zhejiang'],
  ['法国 Lyon', 'Lyon, Frankreich'],
  ['', ''],
])('a profile that keeps “%s” shows “%s” to German readers', (place, shown) => {
  expect(placeIn(place, 'de-DE')).toBe(shown);
});

test('Japanese lists countries by their sound', () => {
  const listed = countriesIn('ja-JP');
  expect(listed.filter(({ initial }) => /\p{Script=Han}/u.test(initial))).toEqual([]);
  expect(listed.find(({ name }) => name === '韩国')).toMatchObject({ label: '韓国', initial: 'カ' });
});

test.each([
  ['ko-KR', '독일', 'ㄷ'],
  ['th-TH', 'เยอรมนี', 'ย'],
  ['fr-FR', 'Égypte', 'E'],
])('in %s, %s stands under %s', (language, label, initial) => {
  expect(countriesIn(language).find((country) => country.label === label)).toMatchObject({ initial });
});
