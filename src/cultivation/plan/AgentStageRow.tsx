import { useEffect, useState } from 'react';
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { prefersStillness } from '@/core/screen/motion/motion';
import { Text } from '@/core/screen/Text';
import { fillOf } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import type { PlanStage } from './planStream';

const TURN_MS = 1600;
const PULSE_MS = 1400;

type AgentStageRowProps = { stage: PlanStage; isRunGoing: boolean; compact: boolean };

/** One agent and how far it is. */
export function AgentStageRow({ stage, isRunGoing, compact }: AgentStageRowProps) {
  const { palette, t } = useSettings();
  const { agent, title, detail, status } = stage;
  // A run that was stopped leaves its stage as it was.
  const isAtWork = status === 'running' && isRunGoing;
  const turn = useCycle(isAtWork, TURN_MS);
  const pulse = useCycle(isAtWork, PULSE_MS);
  const looks: Readonly<Record<string, { icon?: IconName; color: string }>> = {
    done: { icon: 'checkmark', color: palette.safe },
    running: { icon: 'sync', color: palette.primary },
    failed: { icon: 'alert', color: palette.danger },
    skipped: { icon: 'remove', color: palette.dim },
  };
  const { icon, color } = looks[status] ?? { color: palette.dim };
  const size = compact ? 22 : 26;

  return (
    <View style={styles.row}>
      <Animated.View
        style={[
          styles.ring,
          { width: size, height: size, borderRadius: size / 2, borderColor: color },
          {
            transform: [
              { rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) },
            ],
          },
        ]}
      >
        {icon && <Icon name={icon} size={compact ? 12 : 14} color={color} />}
      </Animated.View>
      <View style={styles.words}>
        <Text
          size={compact ? 'detail' : 'body'}
          weight="600"
          numberOfLines={1}
          tone={status === 'pending' ? 'dim' : 'text'}
        >
          {t(agent)}
        </Text>
        <Animated.View
          style={{ opacity: pulse.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.55, 1] }) }}
        >
          <Text size="note" tone="sub" numberOfLines={2}>
            {t(title)}
          </Text>
        </Animated.View>
        {!!detail && (
          <Text size="note" tone="sub" numberOfLines={2}>
            {detail}
          </Text>
        )}
      </View>
      {isAtWork && (
        <View style={[styles.tag, { backgroundColor: fillOf(palette.primary) }]}>
          <Text size="mark" weight="600" style={styles.light}>
            {t('进行中')}
          </Text>
        </View>
      )}
    </View>
  );
}

/** Goes from 0 to 1 again and again while something is at work. */
function useCycle(isOn: boolean, duration: number): Animated.Value {
  const [value] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOn || prefersStillness()) return;
    const useNativeDriver = Platform.OS !== 'web';
    const round = Animated.timing(value, { toValue: 1, duration, easing: Easing.linear, useNativeDriver });
    const rounds = Animated.loop(round);
    rounds.start();
    return () => {
      rounds.stop();
      value.setValue(0);
    };
  }, [value, isOn, duration]);
  return value;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10 },
  ring: { marginTop: 1, borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' },
  words: { flex: 1 },
  tag: { alignSelf: 'flex-start', paddingHorizontal: 8, paddingVertical: 1, borderRadius: 9 },
  light: { color: WHITE },
});
