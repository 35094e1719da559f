import { render, screen } from '@testing-library/react-native';
import { FlatList, ScrollView, StyleSheet, Text, View } from 'react-native';

import { PURPLE_ST } from '@/core/theme/palettes';

import { pageColorOf } from './frame/pageColor';
import { Screen } from './Screen';

const vertical = () =>
  screen.root!.queryAll(({ type, props }) => type === 'RCTScrollView' && !props.horizontal);

test('a page without a vertical scroller gets one; a page with a list keeps it, with room below', async () => {
  await render(
    <Screen>
      <View>
        <ScrollView horizontal />
      </View>
    </Screen>,
  );
  expect(vertical()).toHaveLength(1);

  await render(
    <Screen>
      <Text>页头</Text>
      <FlatList
        data={['甲']}
        renderItem={({ item }) => <Text>{item}</Text>}
        contentContainerStyle={{ paddingTop: 7, paddingBottom: 120 }}
      />
    </Screen>,
  );
  expect(screen.getByText('甲')).toBeTruthy();
  expect(vertical()).toHaveLength(1);
  expect(StyleSheet.flatten(vertical()[0].props.contentContainerStyle)).toEqual({
    paddingTop: 7,
    paddingBottom: 120,
  });
});

test('the habitual page colours become the theme’s own', () => {
  const palette = { ...PURPLE_ST, bg: 'page', card: 'card' };
  const wishes = [undefined, 'var(--background)', '#F5F3FF', '#FFFFFF', '#ff0000'];
  expect(wishes.map((wish) => pageColorOf(wish, palette))).toEqual([
    'page',
    'page',
    'page',
    'card',
    '#ff0000',
  ]);
});
