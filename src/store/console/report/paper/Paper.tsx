import { useEffect, useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';

import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { P } from '@/store/report/content/palette';

import { createHandback, withHandback } from './handback';
import { PageView } from './PageView';

const PATIENCE_MS = 20_000;

type PaperProps = {
  page: string;
  /** The page lies on its sheets: this is its body now. */
  onLaidOut: (body: string) => void;
  /** Shown when the page does not get that far. */
  children: ReactElement;
};

/** Shows one page that lays itself out on A4 sheets. */
export function Paper({ page, onLaidOut, children }: PaperProps) {
  const [state, setState] = useState<'loading' | 'ready' | 'failed'>('loading');
  const [receive] = useState(createHandback);
  const height = Math.round(useWindowDimensions().height * 0.64);

  const isLoading = state === 'loading';
  useEffect(() => {
    if (!isLoading) return;
    const giveUp = setTimeout(() => setState('failed'), PATIENCE_MS);
    return () => clearTimeout(giveUp);
  }, [isLoading]);

  const take = (message: string) => {
    const body = receive(message);
    if (!body) return;
    setState('ready');
    onLaidOut(body);
  };

  if (state === 'failed') return <View style={[styles.box, { height }]}>{children}</View>;
  return (
    <View style={[styles.box, styles.paper, { height }]}>
      <PageView html={withHandback(page)} onMessage={take} onFail={() => setState('failed')} />
      {isLoading && (
        <View style={styles.mask}>
          <ActivityIndicator color={P.orange} />
          <ConsoleText size="body" style={styles.words}>
            正在渲染报告…
          </ConsoleText>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexShrink: 1, marginHorizontal: 16 * REACH, borderRadius: 12 * REACH, overflow: 'hidden' },
  paper: { backgroundColor: P.paper },
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12 * REACH,
    backgroundColor: hexToRgba(WHITE, 0.72),
    pointerEvents: 'none',
  },
  words: { color: P.ink },
});
