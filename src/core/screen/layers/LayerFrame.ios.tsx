import { useId, useLayoutEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { create } from 'zustand';

import { useSystemSheets } from './overApp';
import { SystemDialog, type LayerFrameProps } from './SystemDialog';

/** Where each open layer lies. */
const usePlaces = create<Record<string, 'dialog' | 'above'>>(() => ({}));

function takePlace(id: string): () => void {
  const isTaken = useSystemSheets.getState() || Object.keys(usePlaces.getState()).length;
  // The keyboard belongs to a field beneath, and would stay over what lies above all.
  if (isTaken) Keyboard.dismiss();
  usePlaces.setState({ [id]: isTaken ? 'above' : 'dialog' });
  return () => {
    const { [id]: _, ...others } = usePlaces.getState();
    usePlaces.setState(others, true);
  };
}

/**
 * iOS presents one dialog at a time: a second one it drops without a word, and one that goes together with what lies
 * over it stays there, unseen. But it has a window above them all: there lies every layer that comes over another.
 */
export function LayerFrame(props: LayerFrameProps) {
  const id = useId();
  const place = usePlaces((places) => places[id]);
  useLayoutEffect(() => takePlace(id), [id]);
  if (!place) return null;
  return place === 'dialog' ? <SystemDialog {...props} /> : <AboveAll {...props} />;
}

function AboveAll({ onRequestClose, children, ...props }: LayerFrameProps) {
  const sheets = useSystemSheets();
  const [sheetsBeneath, setSheetsBeneath] = useState(sheets);
  if (sheets < sheetsBeneath) setSheetsBeneath(sheets);
  return (
    <FullWindowOverlay>
      <View
        {...props}
        accessibilityViewIsModal
        onAccessibilityEscape={onRequestClose}
        // What the system opens from here could come up behind it.
        style={[styles.fill, sheets > sheetsBeneath && styles.aside]}
      >
        {children}
      </View>
    </FullWindowOverlay>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 }, aside: { display: 'none' } });
