import { hexToRgba, inkOf, paletteForSkin, skinOf, WUXING_ORDER } from './skins';

test('a skin colours the accents of every theme, and the page of the light ones', () => {
  const deep = (theme: string) => WUXING_ORDER.map((key) => paletteForSkin(skinOf(key), theme).primaryDeep);
  expect(deep('purple')).toEqual(['#6546d5', '#278567', '#b0513e', '#946f2a', '#687080', '#355db5']);
  expect(deep('dark')).toEqual(['#9a6aff', '#3bca9d', '#ff7b5f', '#e1a940', '#9faac3', '#518eff']);

  const brand = skinOf('gold');
  expect(paletteForSkin(brand, 'system')).toMatchObject({
    bg: '#F4F2FF',
    border: '#F1EDFE',
    primaryLight: 'rgba(120,83,253,0.1)',
  });
  expect(paletteForSkin(brand, 'dark')).toMatchObject({ bg: '#0D0D12', card: '#18181F' });
  expect(hexToRgba('#abc', 0.5)).toBe('rgba(170,187,204,0.5)');
});

test('a colour that tells something is darkened or lightened only as far as reading needs', () => {
  expect(['#4CAF7D', '#E8A33D', '#E8615A', '#5B3FD4'].map((color) => inkOf(color))).toEqual([
    '#2d684a',
    '#7a5620',
    '#9a403c',
    '#5B3FD4',
  ]);
  expect(['#7853FD', '#F87171'].map((color) => inkOf(color, true))).toEqual(['#9b87fd', '#F87171']);
});
