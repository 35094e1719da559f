import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';

import { FindingCard } from '../findings/FindingCard';
import { FindingTag, FindingTags } from '../findings/FindingTags';
import { fmtRelative } from '../findings/recordTime';
import { EmptyLine } from './EmptyLine';
import { useLocalizedText } from './localizedText';
import type { CrossChannelRecord } from './wwqCard';

const MOST_WORDS = 4;

/** What was said or found elsewhere that speaks of this dimension. */
export function CrossChannelCard({ records }: { records: readonly CrossChannelRecord[] }) {
  const { palette } = useSettings();
  const { t, say } = useLocalizedText();
  return (
    <FindingCard icon="git-network-outline" title={t('其他渠道的相关记录')}>
      <Text size="note" tone="sub">
        {t(
          '以下记录来自对话、AI 探询、拍照识别、闻诊与脉诊，按该维度的关键词自动摘取并标出命中的词，未做语义改写或补写。',
        )}
      </Text>
      {records.length === 0 && (
        <EmptyLine
          icon="file-tray-outline"
          text={t(
            '其他渠道暂时没有与该维度相关的记录。在对话里提到相关症状、完成一次 AI 探询，或拍一张照片，这里就会自动汇总进来。',
          )}
        />
      )}
      {records.map(({ id, channelLabel, at, title, summary, matched }, index) => (
        <View key={id} style={[styles.record, index > 0 && [styles.ruled, { borderColor: palette.border }]]}>
          <View style={styles.head}>
            <FindingTag text={say(channelLabel)} />
            <Text size="note" tone="sub">
              {fmtRelative(at, t)}
            </Text>
          </View>
          <Text size="body" weight="600" numberOfLines={2}>
            {title}
          </Text>
          {!!summary && summary !== title && (
            <Text size="detail" tone="sub" numberOfLines={2}>
              {summary}
            </Text>
          )}
          <FindingTags>
            {matched.slice(0, MOST_WORDS).map((word) => (
              <FindingTag key={word} isSoft text={word} />
            ))}
          </FindingTags>
        </View>
      ))}
    </FindingCard>
  );
}

const styles = StyleSheet.create({
  record: { gap: 6 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
