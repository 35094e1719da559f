import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { TintedBadge } from '@/core/screen/marks/elementParts';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';

import { AnswerChip } from './AnswerChip';
import type { FavoriteItem } from './favoritesApi';
import { fmtFavDate } from './savedDates';

type FavoriteCardProps = { item: FavoriteItem; onPress: () => void };

export function FavoriteCard({ item, onPress }: FavoriteCardProps) {
  const { palette } = useSettings();
  return (
    <Touch
      onPress={onPress}
      style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}
    >
      {item.type === 'chat' ? (
        <Conversation item={item} />
      ) : item.type === 'message' ? (
        <Answer item={item} />
      ) : (
        <Temperament item={item} />
      )}
    </Touch>
  );
}

type ItemProps = Pick<FavoriteCardProps, 'item'>;

function Conversation({ item }: ItemProps) {
  const { t } = useSettings();
  return (
    <>
      <Title text={item.title} />
      <Excerpt text={item.preview} lines={3} />
      <Foot text={fmtFavDate(item.createdAt, t)} />
    </>
  );
}

function Answer({ item }: ItemProps) {
  const { t } = useSettings();
  return (
    <>
      <View style={styles.row}>
        <AnswerChip label={t('AI回答')} />
        <Text size="note" tone="sub">
          {fmtFavDate(item.createdAt, t)}
        </Text>
      </View>
      <Excerpt text={item.preview} lines={4} />
      <Foot text={t('点击查看全文')} />
    </>
  );
}

function Temperament({ item }: ItemProps) {
  const { t } = useSettings();
  const { element, yinyang, oneLiner } = item.payload ?? {};
  return (
    <>
      <View style={[styles.row, styles.start]}>
        <TintedBadge element={element}>
          {element ? tpl(t, '{el}形人', { el: t(element) }) : t('五行气质')}
        </TintedBadge>
        {!!yinyang && (
          <Text size="note" tone="sub">
            {t(yinyang)}
          </Text>
        )}
      </View>
      <Title text={item.title} />
      <Excerpt text={oneLiner ? t(oneLiner) : item.preview} lines={2} />
      <Foot text={fmtFavDate(item.createdAt, t)} />
    </>
  );
}

function Title({ text }: { text?: string }) {
  const { t } = useSettings();
  return (
    !!text && (
      <Text size="heading" weight="700" numberOfLines={1}>
        {t(text)}
      </Text>
    )
  );
}

const Excerpt = ({ text, lines }: { text?: string; lines: number }) =>
  !!text && (
    <Text size="body" tone="sub" numberOfLines={lines}>
      {text}
    </Text>
  );

const Foot = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Text size="note" tone="sub">
      {text}
    </Text>
    <Icon name="chevron-forward" size={15} tone="dim" />
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 8, marginBottom: 12, padding: 16, borderRadius: 20, borderWidth: 1 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  start: { justifyContent: 'flex-start' },
});
