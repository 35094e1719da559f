import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { momentInList } from '@/i18n/dayInFigures';

import { PointsCard, PointsHead } from '../look/PointsCard';
import { POINTS_COLORS } from '../look/pointsColors';
import { SolidIcon } from '../look/SolidIcon';
import type { FubaoNewsItem } from '../pointsApi';

const FIRST = 3;

/** What is new about points: the latest, and all once somebody asks. */
export function NewsCard({ news }: { news: readonly FubaoNewsItem[] }) {
  const { t } = useSettings();
  const [isWhole, setIsWhole] = useState(false);
  return (
    <PointsCard>
      <PointsHead title={t('福气快讯')} />
      {(isWhole ? news : news.slice(0, FIRST)).map(({ id, icon, content, created_at }) => (
        <View key={id} style={styles.item}>
          <SolidIcon name={icon || 'gift'} size={15} color={POINTS_COLORS.gold} />
          <Text size="body" style={styles.content}>
            {content}
          </Text>
          <Text size="mark" tone="sub">
            {momentInList(created_at)}
          </Text>
        </View>
      ))}
      {news.length > FIRST && (
        <TextLink label={t(isWhole ? '收起' : '查看更多')} onPress={() => setIsWhole(!isWhole)} />
      )}
    </PointsCard>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  content: { flex: 1 },
});
