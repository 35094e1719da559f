import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, {
  Circle,
  Defs,
  Ellipse,
  G,
  LinearGradient,
  Path,
  RadialGradient,
  Rect,
  Stop,
} from 'react-native-svg';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { recordsOf } from '@/core/requests/replyFields';
import { Text } from '@/core/screen/Text';
import { LEFT_TO_RIGHT } from '@/core/screen/text/leftToRight';
import { hexToRgba } from '@/core/theme/skins';
import { tpl } from '@/i18n/tpl';

import type { TaskDetail } from '../cultivationTask';
import { str } from '../day/detailText';

import { sleepWindowOf } from './vizFigures';

const MOST_ENTRIES = 4;

/** Somebody asleep, and the hours of the day that belong to it. */
export function SleepBar({ detail }: { detail: TaskDetail }) {
  const { t, palette } = useSettings();
  const target = str(detail.targetSleep).trim();
  const window = sleepWindowOf(target);
  return (
    <View style={styles.frame}>
      <Sleeper />
      {window ? (
        <>
          <View style={[styles.track, LEFT_TO_RIGHT, { backgroundColor: hexToRgba(palette.primary, 0.16) }]}>
            <View
              style={[
                styles.fill,
                { left: `${window.left}%`, width: `${window.width}%`, backgroundColor: palette.primary },
              ]}
            />
          </View>
          <View style={[styles.hours, LEFT_TO_RIGHT]}>
            {['00:00', '12:00', '24:00'].map((hour) => (
              <Text key={hour} size="mark" tone="sub">
                {hour}
              </Text>
            ))}
          </View>
          <Text size="detail" weight="600">
            {tpl(t, '目标睡眠 {hours}', { hours: target })}
          </Text>
        </>
      ) : (
        <Text size="note" tone="sub">
          {t('未提供目标作息区间')}
        </Text>
      )}
      {recordsOf(detail.schedule)
        .slice(0, MOST_ENTRIES)
        .map(({ time, action }, index) => (
          <Text key={index} size="detail">
            <Text size="detail" weight="600" tone="primaryDeep">{`${str(time)} `}</Text>
            {str(action)}
          </Text>
        ))}
    </View>
  );
}

const STARS = [
  [34, 22, 1.1],
  [66, 40, 0.8],
  [150, 16, 1],
  [196, 30, 0.7],
  [300, 46, 1],
  [282, 20, 0.8],
];

function Sleeper() {
  const id = useId();
  return (
    <View style={styles.scene}>
      <Svg width="100%" height="100%" viewBox="0 0 320 108" preserveAspectRatio="xMidYMax slice">
        <Defs>
          <LinearGradient id={`${id}sky`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#231A4F" />
            <Stop offset="1" stopColor="#7C66D6" />
          </LinearGradient>
          <RadialGradient id={`${id}moon`} cx="50%" cy="50%" r="50%">
            <Stop offset="0" stopColor="#FFE9B0" stopOpacity={0.6} />
            <Stop offset="1" stopColor="#FFE9B0" stopOpacity={0} />
          </RadialGradient>
          <LinearGradient id={`${id}quilt`} x1="0" y1="0" x2="0" y2="1">
            <Stop offset="0" stopColor="#F3EEFF" />
            <Stop offset="0.45" stopColor="#C4B5FA" />
            <Stop offset="1" stopColor="#7460CC" />
          </LinearGradient>
          <RadialGradient id={`${id}skin`} cx="45%" cy="40%" r="70%">
            <Stop offset="0" stopColor="#FFF6EC" />
            <Stop offset="0.7" stopColor="#F6DCC6" />
            <Stop offset="1" stopColor="#DDB79B" />
          </RadialGradient>
        </Defs>
        <Rect width={320} height={108} fill={`url(#${id}sky)`} />
        {STARS.map(([cx, cy, r]) => (
          <Circle key={cx} cx={cx} cy={cy} r={r} fill="#FFE9B0" />
        ))}
        <Circle cx={242} cy={32} r={34} fill={`url(#${id}moon)`} />
        <Path d="M246 19A14 14 0 1 0 256 41A12 12 0 0 1 246 19Z" fill="#FFF1CC" />
        {/* The pillow, the head on it, hair and face. */}
        <Path
          d="M58 78C54 66 66 62 84 63C104 62 122 64 120 78C122 92 108 92 88 92C68 92 54 92 58 78Z"
          fill="#FFFFFF"
        />
        <Path d="M62 84C76 89 104 89 118 83" stroke="#D9CEF5" strokeWidth={1.2} fill="none" />
        <Ellipse cx={72} cy={62} rx={8} ry={7} fill="#2A2050" />
        <Path
          d="M76 60C76 44 96 38 110 46C116 52 108 56 102 58C98 68 92 76 84 76C78 74 76 68 76 60Z"
          fill="#2A2050"
        />
        <Path
          d="M86 66C88 52 102 46 112 52C118 56 120 62 118 66C118 74 110 80 100 79C92 78 86 74 86 66Z"
          fill={`url(#${id}skin)`}
        />
        <Path d="M86 64C92 58 98 54 106 50C98 45 84 50 83 62Z" fill="#2A2050" />
        <G fill="none" stroke="#5C4436" strokeLinecap="round">
          <Path d="M101 63C104 66 108 66 110 63" strokeWidth={1.4} />
          <Path d="M107 73C109 74.500 112 74 113 72" stroke="#B5685A" strokeWidth={1.4} />
        </G>
        <Path
          d="M112 82C126 64 146 58 172 62C204 66 232 60 258 74C270 82 276 96 276 110H92C98 100 104 90 112 82Z"
          fill={`url(#${id}quilt)`}
        />
        <Path
          d="M112 82C126 64 146 58 172 62C204 66 232 60 258 74"
          fill="none"
          stroke="#E8C877"
          strokeWidth={1.4}
        />
        <Path
          d="M136 74C146 84 150 96 150 108M190 68C200 80 204 94 204 108M236 72C244 84 248 96 248 108"
          fill="none"
          stroke="#FFFFFF"
          strokeOpacity={0.4}
        />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { gap: 6 },
  scene: { height: 108, marginBottom: 4, borderRadius: 16, overflow: 'hidden' },
  track: { height: 10, borderRadius: 5, overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, bottom: 0, borderRadius: 5 },
  hours: { flexDirection: 'row', justifyContent: 'space-between' },
});
