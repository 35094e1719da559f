import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { AcupointData } from '@/chat/conversation/chatMessage';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { buildAssetUrl } from '@/core/requests/assetUrl';
import { Icon } from '@/core/screen/Icon';
import { PictureView } from '@/core/screen/PictureView';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { isZhLang } from '@/i18n/languageGroups';

import { AcupointDiagram } from './AcupointDiagram';
import { methodWords } from './methodWords';

/** One acupoint: where it lies, what it belongs to, how it is stimulated. */
export function AcupointCard({ data }: { data: AcupointData }) {
  const { t, palette, resolvedLanguage, isDark } = useSettings();
  const { code = '', meridian = '', regionLabel = '', location = '', method = '', note } = data;
  const isChinese = isZhLang(resolvedLanguage);

  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Location data={data} />
      <View style={styles.body}>
        <View style={styles.head}>
          <Text size="title" weight="700" style={styles.name}>
            {isChinese ? data.name : data.pinyin}
          </Text>
          <Tag text={code} />
        </View>
        <View style={styles.tags}>
          <Tag text={`${t('归经')} · ${t(meridian)}`} isQuiet />
          <Tag text={`${t('部位')} · ${t(regionLabel)}`} isQuiet />
        </View>
        <Fact label={t('标准定位')} text={t(location)} />
        <Fact label={t('常用刺激法')} text={isChinese ? t(method) : methodWords(method, t)} />
        {!!note && (
          <View style={[styles.note, { backgroundColor: isDark ? PAINT.tobacco : PAINT.cream }]}>
            <Icon name="warning-outline" size={15} tone="warning" />
            <Text size="detail" style={styles.noteText}>
              {`${t('操作提示')} · ${t(note)}`}
            </Text>
          </View>
        )}
        <Text size="mark" tone="sub" style={styles.hint}>
          {t('示意定位 · 以文字描述为准')}
        </Text>
        <View style={[styles.foot, { borderColor: palette.border }]}>
          <Icon name="checkmark-circle" size={14} tone="safe" />
          <Text size="note" tone="sub">
            {t('标准穴位定位')}
          </Text>
        </View>
      </View>
    </View>
  );
}

/** The library's picture where there is one, else the app's own drawing. */
function Location({ data }: { data: AcupointData }) {
  const { t, palette, isDark } = useSettings();
  const [prefersDiagram, setPrefersDiagram] = useState(false);
  const [isBroken, setIsBroken] = useState(false);
  const uri = isBroken ? undefined : buildAssetUrl(data.imageUrl);
  const ground = isDark ? PAINT.aubergine : PAINT.snow;
  const showsPicture = uri && !prefersDiagram;
  return (
    <>
      <View style={[styles.picture, { backgroundColor: ground }]}>
        {showsPicture ? (
          <PictureView
            source={{ uri }}
            contentFit="contain"
            transition={200}
            aria-label={`${data.code} ${data.name}`}
            onError={() => setIsBroken(true)}
            style={styles.fill}
          />
        ) : (
          <AcupointDiagram
            data={data}
            accent={palette.primary}
            ground={ground}
            circles={isDark ? PAINT.mulberry : PAINT.lilacMist}
          />
        )}
      </View>
      {uri && (
        <View style={[styles.choice, { borderColor: palette.border }]}>
          <Text size="mark" tone="sub" numberOfLines={1} style={styles.source}>
            {t('定位图 · 仍需以文字定位为准')}
          </Text>
          <Touch onPress={() => setPrefersDiagram(!prefersDiagram)} style={styles.switch}>
            <Icon name={prefersDiagram ? 'image-outline' : 'scan-outline'} size={14} tone="primaryDeep" />
            <Text size="note" weight="600" tone="primaryDeep">
              {t(prefersDiagram ? '查看定位图' : '查看矢量示意')}
            </Text>
          </Touch>
        </View>
      )}
    </>
  );
}

function Tag({ text, isQuiet = false }: { text: string; isQuiet?: boolean }) {
  const { palette } = useSettings();
  return (
    <View style={[styles.tag, { backgroundColor: palette.primaryLight }]}>
      <Text size="note" weight={isQuiet ? '400' : '700'} tone="primaryDeep">
        {text}
      </Text>
    </View>
  );
}

const Fact = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <Text size="note" tone="sub">
      {label}
    </Text>
    <Text size="body">{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  card: { borderRadius: 16, borderWidth: 1, overflow: 'hidden' },
  picture: { height: 210 },
  fill: { width: '100%', height: '100%' },
  choice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  source: { flex: 1 },
  switch: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
  body: { gap: 10, padding: 14 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { paddingHorizontal: 9, paddingVertical: 2, borderRadius: 9 },
  fact: { gap: 1 },
  note: { flexDirection: 'row', gap: 7, padding: 10, borderRadius: 11 },
  noteText: { flex: 1 },
  hint: { textAlign: 'center' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingTop: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
});
