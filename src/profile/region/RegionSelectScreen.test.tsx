import { renderScreen } from '../../../tests/renderScreen';

import { customPlace } from './customPlace';
import { RegionSelectScreen } from './RegionSelectScreen';
import { consumeRegionSelection } from './regionSelection';

jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual<typeof import('react-native')>('react-native').FlatList,
}));

const PROVINCES = 'GET /regions/china/provinces';
const named = (...names: string[]) => names.map((name) => ({ name, initial: 'A' }));

const replies = {
  'GET /regions/countries': [
    { name: '日本', initial: 'R', hasDivisions: true },
    { name: '新加坡', initial: 'X', hasDivisions: false },
  ],
  [`GET /regions/countries/${encodeURIComponent('日本')}/divisions`]: named('京都府'),
  [PROVINCES]: named('北京市', '浙江省', '台湾省'),
  [`${PROVINCES}/${encodeURIComponent('北京市')}/cities`]: named('市辖区'),
  [`${PROVINCES}/${encodeURIComponent('北京市')}/cities/${encodeURIComponent('市辖区')}/counties`]:
    named('朝阳区'),
  [`${PROVINCES}/${encodeURIComponent('浙江省')}/cities`]: named('杭州市', '宁波市'),
  [`${PROVINCES}/${encodeURIComponent('浙江省')}/cities/${encodeURIComponent('杭州市')}/counties`]: [],
  [`${PROVINCES}/${encodeURIComponent('台湾省')}/cities`]: [],
};

test.each([
  ['新加坡'],
  ['日本', '京都府'],
  ['中国', '北京市', '朝阳区'],
  ['中国', '浙江省', '杭州市'],
  ['中国', '台湾省'],
])('the way %s %s %s hands back one line', async (...way) => {
  const { press } = await renderScreen(<RegionSelectScreen />, { replies, params: { target: 'current' } });
  for (const name of way) await press(name);
  expect(consumeRegionSelection('birth')).toBeUndefined();
  expect(consumeRegionSelection('current')).toBe(way.filter((name) => name !== '中国').join(' '));
  expect(consumeRegionSelection('current')).toBeUndefined();
});

test('a custom place is whole or none', () => {
  const east = { direction: '东经', degrees: '116', minutes: '023' };
  const north = { direction: '北纬', degrees: '39', minutes: '54' };
  expect(customPlace(' 老家 ', east, north)).toBe('老家（东经116°23′，北纬39°54′）');
  expect(customPlace('家', east, north)).toBeUndefined();
  expect(customPlace('老家', { ...east, degrees: '180' }, north)).toBeUndefined();
  expect(customPlace('老家', east, { ...north, minutes: '' })).toBeUndefined();
});
