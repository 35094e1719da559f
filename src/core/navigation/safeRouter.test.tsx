import { act, fireEvent, screen } from '@testing-library/react-native';
import { Stack, useIsFocused } from 'expo-router';
import { renderRouter } from 'expo-router/testing-library';
import { useEffect } from 'react';

import { Touch } from '../screen/Touch';

import { askAheadWith } from './openScreen';
import { useSafeRouter, useSafeSearchParams } from './safeRouter';

/** The screen in front: its way on, and what it was given. */
let top: { router: ReturnType<typeof useSafeRouter>; params: object };

function Screen() {
  const screen = { router: useSafeRouter(), params: useSafeSearchParams() };
  const isInFront = useIsFocused();
  useEffect(() => {
    if (isInFront) top = screen;
  });
  return null;
}

test('navigating to an open screen returns to it with new parameters, and beneath it all is as it was', async () => {
  await renderRouter({ _layout: () => <Stack />, index: Screen, chat: Screen, 'voice-call': Screen });
  await act(async () => top.router.push('/chat', { message: '你好', isTyped: '1' }));
  await act(async () => top.router.push('/voice-call'));
  await act(async () => top.router.navigate('/chat', { callEnded: '5' }));
  expect(top.params).toEqual({ callEnded: '5' });

  await act(async () => top.router.back());
  expect(top.router.canGoBack()).toBe(false);
});

test('what a screen shows is asked for while the finger is still down on the button that leads there', async () => {
  const ask = jest.fn();
  const stop = askAheadWith(ask);
  const Door = () => <Touch testID="door" onPress={useSafeRouter().to('/chat', { conversationId: '5' })} />;
  await renderRouter({ _layout: () => <Stack />, index: Door, chat: Screen });
  expect(ask).not.toHaveBeenCalled();
  await fireEvent(screen.getByTestId('door'), 'pressIn');
  expect(ask.mock.calls).toEqual([['/chat', { conversationId: '5' }]]);
  await fireEvent.press(screen.getByTestId('door'));
  expect(top.params).toEqual({ conversationId: '5' });
  stop();
});
