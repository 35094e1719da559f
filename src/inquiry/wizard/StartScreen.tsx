/*
 * Fills the page while something is loading, with an animated symbol and three lines that are
 * ticked off one after another. The ticks follow a fixed timetable and say nothing about real
 * progress. Whoever renders the screen decides when it goes away, and may pass `children`, such as
 * a failure notice, which also take back the ticks.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { CheckRow } from '../look/CheckRow';
import { GlassCard } from '../look/GlassCard';
import { TaijiLoader } from '../look/YinYangTaiji';

const LINES = zh(['感知天时 · 天文星象定位', '感知地理 · 五运六气计算', '感知人事 · 接入用户档案']);

/** When each of them is done. */
const DONE_AFTER_MS = [400, 900, 1400];

/** What is seen until there is something to begin with. `children` tell why that takes longer. */
export function StartScreen({ children }: { children?: ReactNode }) {
  const { t } = useSettings();
  const [linesDone, setLinesDone] = useState(0);
  useEffect(() => {
    // The timers all start together, so the times count from mounting and not from the previous
    // line. They must ascend, because each sets the count to its own position.
    const lines = DONE_AFTER_MS.map((ms, index) => setTimeout(() => setLinesDone(index + 1), ms));
    // Clears the timers that are still pending when loading ends before the last tick.
    return () => lines.forEach(clearTimeout);
  }, []);
  return (
    <View style={styles.page}>
      <View style={styles.column}>
        <TaijiLoader subtitle={t('天地人三才全息感知中...')} />
        <GlassCard style={styles.card}>
          {LINES.map((label, index) => (
            <CheckRow key={label} label={label} done={!children && index < linesDone} />
          ))}
        </GlassCard>
        {children}
        <View style={styles.words}>
          <Text size="body" tone="sub" style={styles.centred}>
            {t('“夫道者，上知天文，下知地理，中知人事，可以长久。”')}
          </Text>
          <Text size="note" tone="sub" style={styles.centred}>
            {t('——《素问·气交变大论》')}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  column: { width: '100%', maxWidth: 520, alignItems: 'center', gap: 26 },
  card: { alignSelf: 'stretch' },
  words: { gap: 6 },
  centred: { textAlign: 'center' },
});
