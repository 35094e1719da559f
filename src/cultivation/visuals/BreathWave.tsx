import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Line, LinearGradient, Path, Stop } from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { fieldsOf } from '@/core/requests/replyFields';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { tpl } from '@/i18n/tpl';

import type { TaskDetail } from '../cultivationTask';
import { str } from '../day/detailText';

import { BREATHING_IMAGE } from './practiceImages';
import { breathOf } from './vizFigures';
import { vizStyles } from './vizStyles';

const [W, H] = [240, 56];

/** Somebody breathing, and one breath as it rises, rests and sinks. */
export function BreathWave({ detail }: { detail: TaskDetail }) {
  const { t, palette } = useSettings();
  const id = useId();
  const spec = fieldsOf(detail.breathSpec);
  const [pattern, rate, posture] = [spec.pattern, spec.rate, spec.posture].map((part) => str(part).trim());
  const { inhale, hold, exhale } = breathOf(pattern);
  const total = Math.max(1, inhale + hold + exhale);
  const top = (inhale / total) * W;
  const turn = ((inhale + hold) / total) * W;
  const rest = W - turn;
  const curve = [
    `M0 28C${0.35 * top} 28 ${0.55 * top} 8 ${top} 8L${turn} 8`,
    `C${turn + 0.3 * rest} 8 ${turn + 0.5 * rest} 50 ${W} 28`,
  ].join('');
  const caption = [pattern, rate, posture].filter(Boolean).join('　｜　');
  return (
    <View style={styles.frame}>
      <View style={vizStyles.row}>
        <View style={vizStyles.picture}>
          <PictureView source={BREATHING_IMAGE} contentFit="cover" alt="" style={styles.person} />
        </View>
        <View style={[vizStyles.words, LEFT_TO_RIGHT]}>
          <Svg width="100%" height={H} viewBox={`0 0 ${W} ${H}`} preserveAspectRatio="none">
            <Defs>
              <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
                <Stop offset="0" stopColor={palette.primary} stopOpacity={0.34} />
                <Stop offset="1" stopColor={palette.primary} stopOpacity={0} />
              </LinearGradient>
            </Defs>
            <Path d={`${curve}V${H}H0Z`} fill={`url(#${id})`} />
            <Line x1={0} y1={28} x2={W} y2={28} stroke={palette.border} />
            <Path d={curve} fill="none" stroke={palette.primary} strokeWidth={2.2} strokeLinecap="round" />
          </Svg>
          <View style={styles.seconds}>
            <Seconds share={inhale} text={tpl(t, '吸 {n}s', { n: inhale })} />
            {hold > 0 && <Seconds share={hold} text={tpl(t, '停 {n}s', { n: hold })} />}
            <Seconds share={exhale} text={tpl(t, '呼 {n}s', { n: exhale })} />
          </View>
        </View>
      </View>
      <Text size="note" tone="sub" style={styles.centred}>
        {caption || t('4-2-6 腹式呼吸')}
      </Text>
    </View>
  );
}

const Seconds = ({ share, text }: { share: number; text: string }) => (
  <Text size="note" weight="600" tone="primaryDeep" style={{ flexGrow: share }}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  frame: { gap: 8 },
  person: { width: 92, height: 92 },
  seconds: { flexDirection: 'row' },
  centred: { textAlign: 'center' },
});
