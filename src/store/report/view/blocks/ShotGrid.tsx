import { StyleSheet, View } from 'react-native';

import { PictureView } from '@/core/screen/PictureView';
import { REACH, useResponsive } from '@/core/theme/responsive';

import { P } from '../../content/palette';
import { NOTHING_SEEN, PHOTOS_DELETED } from '../../wording/inspection';
import type { ReportShot } from '@/store/customers/archive/visit';
import { Bold, Ink } from '../paper/type';

const MOST_SIGNS = 4;

export function ShotGrid({ shots }: { shots: readonly ReportShot[] }) {
  const { isWide } = useResponsive();
  const kept = shots.filter(({ src }) => src);
  if (!kept.length) return <Ink size="mark">{PHOTOS_DELETED}</Ink>;
  return (
    <>
      <View style={styles.grid}>
        {kept.map(({ slot, src, label, signs }) => (
          <View key={slot} style={[styles.shot, isWide && styles.third]}>
            <PictureView source={src} alt={label} contentFit="cover" transition={150} style={styles.photo} />
            <Ink size="mark" color={P.sub} style={styles.label}>
              {label}
            </Ink>
            {signs.slice(0, MOST_SIGNS).map(({ k, f, t }, i) => (
              <Ink key={i} size="mark">
                <Bold style={styles.feature}>{k}</Bold>：{f}
                {t && `（${t}）`}
              </Ink>
            ))}
            {signs.length === 0 && (
              <Ink size="mark" color={P.tick} style={styles.nothing}>
                {NOTHING_SEEN}
              </Ink>
            )}
          </View>
        ))}
      </View>
      <Ink size="mark" color={P.tick}>
        {`上图为本次实采的 ${kept.length} 张望诊影像（缩略）。原图随报告保存到「澄岚 APP · 我的生命档案」后可查看； 未保存时随报告链接一并过期。`}
      </Ink>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -3 * REACH },
  shot: { width: '50%', paddingHorizontal: 3 * REACH, marginBottom: 8 * REACH },
  third: { width: `${100 / 3}%` },
  photo: {
    width: '100%',
    aspectRatio: 2 / 3,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    borderColor: P.line,
    backgroundColor: '#eef1f4',
  },
  label: { marginVertical: 3 * REACH, textAlign: 'center' },
  feature: { color: P.brand },
  nothing: { fontStyle: 'italic' },
});
