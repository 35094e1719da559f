import { screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';

import { renderScreen } from '../../../../tests/renderScreen';

import { Overlay } from './Overlay';
import { overApp } from './overApp';

/** iOS presents one dialog at a time and drops a second one without a word. */
jest.mock('./SystemDialog', () => {
  const { useLayoutEffect, useState } = jest.requireActual<typeof import('react')>('react');
  const { Platform } = jest.requireActual<typeof import('react-native')>('react-native');
  let presented = 0;
  function SystemDialog({ children }: { children: React.ReactNode }) {
    const [isShown, setIsShown] = useState(false);
    useLayoutEffect(() => {
      if (Platform.OS === 'ios' && presented) return;
      presented += 1;
      setIsShown(true);
      return () => {
        presented -= 1;
      };
    }, []);
    return isShown && children;
  }
  return { SystemDialog };
});

/** What was to be read when the system's album came up. */
let beneathAlbum: string[] | undefined;
const openAlbum = () =>
  overApp(async () => {
    beneathAlbum = ['表单', '确认'].filter((text) => screen.queryByText(text));
  });

type Layer = 'menu' | 'form';

function Page() {
  const [layer, setLayer] = useState<Layer>();
  const [isAsked, setIsAsked] = useState(false);
  const [isWarned, setIsWarned] = useState(false);
  const closeForAlbum = () => {
    setLayer(undefined);
    setIsAsked(false);
    setIsWarned(false);
    void openAlbum();
  };
  return (
    <>
      <Text onPress={() => setLayer('menu')}>打开</Text>
      <Overlay open={layer === 'menu'} label="菜单">
        {() => (
          <>
            <Text>菜单</Text>
            <Text onPress={() => setLayer('form')}>填写</Text>
          </>
        )}
      </Overlay>
      <Overlay open={layer === 'form'} label="表单">
        {() => (
          <>
            <Text>{screen.queryByText('菜单') ? '太早' : '表单'}</Text>
            <Text onPress={() => setIsAsked(true)}>删除</Text>
            <Overlay open={isAsked} label="确认">
              {() => <Text onPress={() => setIsWarned(true)}>确认</Text>}
            </Overlay>
          </>
        )}
      </Overlay>
      <Overlay open={isWarned} label="预警">
        {() => <Text onPress={closeForAlbum}>预警</Text>}
      </Overlay>
    </>
  );
}

test('each layer comes: after the one that it replaces, and over those that stay', async () => {
  const { press } = await renderScreen(<Page />);
  await press('打开');
  await press('填写');
  await screen.findByText('表单');
  await press('删除');
  await press('确认');
  await press('预警');
  await waitFor(() => expect(beneathAlbum).toEqual([]));

  // All that closed together has gone: the next one is no second.
  await press('打开');
  await screen.findByText('菜单');
});
