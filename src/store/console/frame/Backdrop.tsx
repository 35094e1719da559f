import { StyleSheet, View } from 'react-native';
import Svg, { Defs, Ellipse, LinearGradient, RadialGradient, Rect, Stop } from 'react-native-svg';

import { MK } from '@/store/kit/consolePalette';

/** Night behind the glass, with a violet light above and a fainter one below. */
export function Backdrop() {
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, styles.still]}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" preserveAspectRatio="none">
        <Defs>
          <LinearGradient id="night" x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor={MK.ink} />
            <Stop offset={0.35} stopColor="#0B0918" />
            <Stop offset={0.7} stopColor="#100B20" />
            <Stop offset={1} stopColor={MK.ink} />
          </LinearGradient>
          <RadialGradient id="violet">
            <Stop offset={0} stopColor={MK.purpleDeep} stopOpacity={0.3} />
            <Stop offset={0.5} stopColor={MK.purpleDeep} stopOpacity={0.1} />
            <Stop offset={1} stopColor={MK.purpleDeep} stopOpacity={0} />
          </RadialGradient>
        </Defs>
        <Rect width={100} height={100} fill="url(#night)" />
        <Ellipse cx={50} cy={0} rx={78} ry={34} fill="url(#violet)" />
        <Ellipse cx={50} cy={88} rx={70} ry={22} fill="url(#violet)" opacity={0.6} />
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ still: { pointerEvents: 'none' } });
