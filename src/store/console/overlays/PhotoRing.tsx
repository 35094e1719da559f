import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg, { Circle, Defs } from 'react-native-svg';

import { PictureView } from '@/core/screen/PictureView';
import { GOLD_LINE } from '@/core/theme/tokens';
import type { VisionFinding } from '@/store/customers/archive/visit';
import { MK } from '@/store/kit/consolePalette';
import { WarmLight } from '@/store/kit/WarmLight';

import type { BreathPoses } from '../frame/breath';
import { Breathing } from '../frame/Breathing';

const BREATH: BreathPoses = { from: { opacity: 0.6, scale: 0.97 }, to: { scale: 1.02 }, halfMs: 2400 };

/** The photos of the session around one light, while they are put together. */
export function PhotoRing({ findings }: { findings: readonly VisionFinding[] }) {
  const { width, height } = useWindowDimensions();
  const size = Math.min(width * 0.68, height * 0.42);
  const photo = size * 0.23;
  return (
    <Breathing breath={BREATH} style={{ width: size, height: size }}>
      <Svg width="100%" height="100%" viewBox="0 0 100 100" style={StyleSheet.absoluteFill}>
        <Defs>
          <WarmLight id="together" />
        </Defs>
        <Circle cx={50} cy={50} r={38} fill="none" stroke={GOLD_LINE} strokeWidth={0.3} />
        <Circle cx={50} cy={50} r={27} fill="url(#together)" />
      </Svg>
      {findings.map(({ slot, imageUrl }, index) => {
        const angle = (index / findings.length) * 2 * Math.PI - Math.PI / 2;
        const place = {
          left: size * (0.5 + 0.38 * Math.cos(angle)) - photo / 2,
          top: size * (0.5 + 0.38 * Math.sin(angle)) - photo / 2,
          width: photo,
          height: photo,
          borderRadius: photo / 2,
        };
        return (
          <View key={slot} style={[styles.photo, place]}>
            {imageUrl && <PictureView source={imageUrl} contentFit="cover" style={styles.picture} />}
          </View>
        );
      })}
    </Breathing>
  );
}

const styles = StyleSheet.create({
  photo: {
    position: 'absolute',
    borderWidth: 1.5,
    borderColor: GOLD_LINE,
    backgroundColor: MK.cardSolid,
    overflow: 'hidden',
  },
  picture: { width: '100%', height: '100%' },
});
