import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { prefersStillness } from '@/core/screen/motion/motion';
import { useStayAwake } from '@/core/screen/presence/stayAwake';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import { useTicking } from '../useTicking';
import type { MeasureMetricConfig } from './measureMetrics';

type MeasuringMetricProps = {
  config: MeasureMetricConfig;
  endsAt: number;
  live: string;
  progress: number | null;
};

/** The countdown, and what the ring reads meanwhile. */
export function MeasuringMetric({ config, endsAt, live, progress }: MeasuringMetricProps) {
  const { t } = useSettings();
  useStayAwake();
  const left = Math.min(config.durationSec, Math.max(0, Math.ceil((endsAt - useTicking(true, 250)) / 1000)));
  const [pulse] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (prefersStillness()) return;
    const half = (toValue: number) =>
      Animated.timing(pulse, {
        toValue,
        duration: 700,
        easing: Easing.inOut(Easing.sin),
        useNativeDriver: Platform.OS !== 'web',
      });
    const beating = Animated.loop(Animated.sequence([half(1), half(0)]));
    beating.start();
    return () => beating.stop();
  }, [pulse]);

  const scale = pulse.interpolate({ inputRange: [0, 1], outputRange: [1, 1.25] });
  return (
    <View style={styles.view}>
      <View style={styles.heart}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.ring,
            { backgroundColor: hexToRgba(config.color, 0.12), transform: [{ scale }] },
          ]}
        />
        <View style={[styles.disc, { backgroundColor: config.color }]}>
          <Icon name={config.icon} size={48} color={WHITE} />
        </View>
      </View>
      <Text role="timer" size="figure" weight="700" style={styles.seconds}>
        {left}
      </Text>
      <Text size="title" weight="600" color={config.color}>
        {t(live)}
      </Text>
      <Text tone="sub" style={styles.centred}>{`${t(config.signal)}…`}</Text>
      {progress !== null && (
        <Text size="detail" tone="sub">
          {`${t('采集进度')} ${Math.round(progress)}%`}
        </Text>
      )}
      <Text size="detail" tone="sub">
        {t('请保持姿势不动')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 10 },
  heart: { width: 176, height: 176, alignItems: 'center', justifyContent: 'center', marginBottom: 28 },
  ring: { borderRadius: 88 },
  disc: { width: 116, height: 116, borderRadius: 58, alignItems: 'center', justifyContent: 'center' },
  seconds: { fontVariant: ['tabular-nums'] },
  centred: { textAlign: 'center' },
});
