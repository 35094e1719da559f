import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { Text } from '@/core/screen/Text';

import { PaletteScope } from './PaletteScope';

const colorOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style).color;

test('shared parts wear the colours of the place in which they stand, by day and by night', async () => {
  await render(
    <PaletteScope light={{ text: '#4A3320' }} dark={{ text: '#FFF6EC' }}>
      <Text>白天</Text>
      <PaletteScope dark={{ text: '#EDEDF5' }}>
        <Text>镜面</Text>
        <PaletteScope light={{ text: '#4A3320' }} dark={{ text: '#FFF6EC' }}>
          <Text>夜里</Text>
        </PaletteScope>
      </PaletteScope>
    </PaletteScope>,
  );
  expect(['白天', '镜面', '夜里'].map(colorOf)).toEqual(['#4A3320', '#EDEDF5', '#FFF6EC']);
});
