import type { ReactNode } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FillBar } from '@/core/chart/FillBar';
import type { BodyFindings, ScanResult } from '@/core/images/recognise';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Overlay, PanelLight } from '@/core/screen/layers/Overlay';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';

import type { Inspection } from './useInspection';

/** What was seen in the photo, and the way to talk about it. */
export function ScanSheet({ inspection }: { inspection: Inspection }) {
  const { palette, t } = useSettings();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { result, photo, again, talkAbout } = inspection;
  return (
    <Overlay open={!!result} label={t('识别结果')} onClose={again}>
      {(presence) =>
        result && (
          <View style={styles.frame}>
            <Animated.View
              style={[
                styles.sheet,
                { backgroundColor: palette.card, maxHeight: height * 0.72 },
                {
                  transform: [
                    { translateY: presence.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
                  ],
                },
              ]}
            >
              <PanelLight />
              <ScrollView contentContainerStyle={styles.content}>
                <Head result={result} photo={photo} />
                {!!result.description && <Text tone="sub">{result.description}</Text>}
                {result.tcm ? (
                  <Findings {...result.tcm} />
                ) : (
                  <Bullets title="详细信息" items={result.details} />
                )}
              </ScrollView>
              <View
                style={[styles.actions, { borderColor: palette.border, paddingBottom: Math.max(bottom, 16) }]}
              >
                <Button kind="quiet" label={t('重新拍摄')} onPress={again} />
                <View style={styles.wide}>
                  <Button label={t('发送给澄岚解读')} onPress={() => talkAbout(result)} />
                </View>
              </View>
            </Animated.View>
          </View>
        )
      }
    </Overlay>
  );
}

function Head({ result, photo }: { result: ScanResult; photo?: string }) {
  const { t } = useSettings();
  const { tcm, category = '', name, confidence = 0 } = result;
  return (
    <View style={styles.head}>
      <PictureView source={{ uri: photo }} contentFit="cover" style={styles.photo} />
      <View style={styles.words}>
        <Text size="note" weight="600" tone="primaryDeep">
          {tcm ? tpl(t, '中医望诊 · {part}分析', { part: t(tcm.partLabel) }) : category}
        </Text>
        <Text role="heading" size="title" weight="700">
          {name}
        </Text>
        <View style={styles.certainty}>
          <FillBar percent={confidence} height={5} style={styles.track} />
          <Text size="note" tone="sub">
            {tpl(t, '置信度 {pct}%', { pct: confidence })}
          </Text>
        </View>
      </View>
    </View>
  );
}

function Findings({ findings, syndrome, syndromeDesc, advice, disclaimer }: BodyFindings) {
  const { palette, t } = useSettings();
  return (
    <>
      <Bullets title="观察所见" items={findings} />
      <View style={[styles.syndrome, { backgroundColor: palette.primaryLight }]}>
        <Text size="note" tone="sub">
          {t('中医辨证')}
        </Text>
        <Text size="heading" weight="700" tone="primaryDeep">
          {syndrome}
        </Text>
        {!!syndromeDesc && <Text size="body">{syndromeDesc}</Text>}
      </View>
      <Bullets title="调养建议" items={advice} isNumbered />
      {!!disclaimer && (
        <Text size="mark" tone="sub">
          {t(disclaimer)}
        </Text>
      )}
    </>
  );
}

type BulletsProps = { title: string; items?: readonly string[]; isNumbered?: boolean };

function Bullets({ title, items = [], isNumbered }: BulletsProps) {
  const { palette, t } = useSettings();
  if (!items.length) return null;
  return (
    <View style={styles.list}>
      <Text role="heading" weight="700">
        {t(title)}
      </Text>
      {items.map((item, index) => (
        <Item key={index} mark={isNumbered ? `${index + 1}.` : '·'} color={palette.primary}>
          {item}
        </Item>
      ))}
    </View>
  );
}

const Item = ({ mark, color, children }: { mark: string; color: string; children: ReactNode }) => (
  <View style={styles.item}>
    <Text weight="700" color={color}>
      {mark}
    </Text>
    <Text style={styles.words}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', pointerEvents: 'box-none' },
  sheet: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    borderTopLeftRadius: 28,
    borderTopRightRadius: 28,
    overflow: 'hidden',
  },
  content: { gap: 18, padding: 20, paddingTop: 26 },
  head: { flexDirection: 'row', gap: 14 },
  photo: { width: 76, height: 76, borderRadius: 18 },
  words: { flex: 1 },
  certainty: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  track: { flex: 1 },
  syndrome: { gap: 4, padding: 16, borderRadius: 18 },
  list: { gap: 8 },
  item: { flexDirection: 'row', gap: 8 },
  actions: {
    flexDirection: 'row',
    gap: 12,
    paddingTop: 12,
    paddingHorizontal: 20,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  wide: { flex: 1 },
});
