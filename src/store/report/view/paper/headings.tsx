import { StyleSheet, View } from 'react-native';

import { PictureView } from '@/core/screen/PictureView';
import { REACH } from '@/core/theme/responsive';
import { TYPE } from '@/core/theme/type';

import { P } from '../../content/palette';
import { BRAND_NAME } from '../../html/brand';
import { BRAND_LOGO_URI } from '../../html/brandLogo';
import type { ReportSource as Source } from '../../model/reportDoc';
import { SOURCE_COLORS } from '../../wording/sourceColors';
import { Ink } from './type';

export const DocTitle = () => (
  <View style={styles.title}>
    <PictureView source={BRAND_LOGO_URI} alt={BRAND_NAME} contentFit="contain" style={styles.logo} />
    <View style={styles.titleRule} />
    <Ink
      role="heading"
      aria-level={1}
      maxFontSizeMultiplier={1}
      weight="700"
      color={P.brand}
      style={styles.titleText}
    >
      {'中医生命状态辨识\n康养报告'}
    </Ink>
    <View style={styles.titleDash} />
  </View>
);

export const ChapterH = ({ text }: { text: string }) => (
  <View style={styles.chapter}>
    <Ink role="heading" aria-level={2} size="reading" weight="700" color={P.paper} style={styles.chapterText}>
      {text}
    </Ink>
    <View style={styles.chapterRule} />
  </View>
);

export const SectionH = ({ text }: { text: string }) => (
  <View style={styles.section}>
    <View style={styles.sectionBar} />
    <Ink role="heading" aria-level={3} size="body" weight="700" color={P.brand} style={styles.fill}>
      {text}
    </Ink>
  </View>
);

export const SubH = ({ text }: { text: string }) => (
  <Ink role="heading" aria-level={4} size="detail" weight="700" style={styles.sub}>
    {text}
  </Ink>
);

/** A sub-heading with the label that says how the values below it came about. */
export const SubRow = ({ text, source }: { text: string; source: Source }) => (
  <View style={styles.subRow}>
    <Ink role="heading" aria-level={4} size="detail" weight="700" style={styles.subRowText}>
      {text}
    </Ink>
    <SourceLabel source={source} />
  </View>
);

export function SourceLabel({ source }: { source: Source }) {
  const { text, ground, edge } = SOURCE_COLORS[source];
  return (
    <Ink
      size="mark"
      weight="600"
      color={text}
      style={[styles.tag, { backgroundColor: ground, borderColor: edge }]}
    >
      {source}
    </Ink>
  );
}

export const Hair = ({ brand = false }: { brand?: boolean }) => (
  <View style={[styles.hair, brand && styles.brandHair]} />
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  title: { alignItems: 'center', paddingVertical: 12 * REACH },
  logo: { width: 150 * REACH, height: 63 * REACH },
  titleRule: {
    width: '62%',
    height: 2,
    marginTop: 12 * REACH,
    marginBottom: 18 * REACH,
    backgroundColor: P.teal,
  },
  // It keeps its size: larger, its longer line would break on a phone.
  titleText: {
    textAlign: 'center',
    letterSpacing: 6 * REACH,
    fontSize: TYPE.display * REACH,
    lineHeight: 42 * REACH,
  },
  titleDash: {
    width: 56 * REACH,
    height: 2,
    marginVertical: 14 * REACH,
    backgroundColor: P.brand,
    opacity: 0.32,
  },
  chapter: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8 * REACH,
    marginTop: 24 * REACH,
    marginBottom: 10 * REACH,
  },
  chapterText: {
    flexShrink: 1,
    paddingHorizontal: 14 * REACH,
    paddingVertical: 5 * REACH,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: P.brand,
    letterSpacing: 1,
  },
  chapterRule: { flex: 1, height: 2, backgroundColor: P.teal },
  section: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8 * REACH,
    marginTop: 16 * REACH,
    marginBottom: 8 * REACH,
  },
  sectionBar: { width: 3 * REACH, height: 16 * REACH, borderRadius: 2, backgroundColor: P.teal },
  sub: { marginTop: 12 * REACH, marginBottom: 6 * REACH },
  subRow: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 12 * REACH,
    marginBottom: 6 * REACH,
  },
  subRowText: { flexShrink: 1 },
  tag: {
    flexShrink: 0,
    marginLeft: 6 * REACH,
    paddingHorizontal: 5 * REACH,
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: 3,
    overflow: 'hidden',
  },
  hair: { height: StyleSheet.hairlineWidth, marginVertical: 10 * REACH, backgroundColor: P.hair },
  brandHair: { height: 1, backgroundColor: P.brand },
});
