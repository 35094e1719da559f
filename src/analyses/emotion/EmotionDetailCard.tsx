/*
 * Shows one emotion as a card that folds: the head with seal word, shares and status stays in
 * view, and the body with saying, signs, tips and advice is mounted only while open. A press on
 * the head toggles the state, which each card keeps for itself, so several can be open at once. A
 * message for the assistant is built from the same item and handed to WellnessAdvice.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ArchiveCard } from '@/archive/look/ArchiveCard';
import { DotLines } from '@/archive/look/cardParts';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { SealWord } from '@/core/screen/marks/SealWord';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { hexToRgba, inkOf } from '@/core/theme/skins';
import { WellnessAdvice } from '@/devices/advice/WellnessAdvice';
import { tpl } from '@/i18n/tpl';
import { labelled } from '@/i18n/joined';

import { StatusChip } from './EmotionBarRow';
import { buildEmotionConsultMessage } from './emotionConsultMessage';
import type { EmotionItem } from './emotionRecords';
import { EMOTION_STATUSES } from './emotionStatus';
import { OldSaying } from './OldSaying';

type EmotionDetailCardProps = { item: EmotionItem; defaultOpen: boolean; date: string };

/** One emotion: its organ, how it shows, and what helps. Advice is asked for while it is open. */
export function EmotionDetailCard({ item, defaultOpen, date }: EmotionDetailCardProps) {
  const { t, isDark } = useSettings();
  // The prop counts only when the card is first mounted; a later change of it neither opens nor
  // closes the card, and the user's own choice stays in place.
  const [isOpen, setIsOpen] = useState(defaultOpen);
  const { name, organ, organElement, color, value, ideal, status, winEmotion } = item;
  // The translated name is for reading only. SealWord and subjectKey take the raw name, so the
  // subject stays the same whichever language is set.
  const shownName = t(name);
  // Closing unmounts WellnessAdvice together with whatever state it holds itself. The status word
  // is translated before it goes into the message, because the builder prints it unchanged.
  return (
    <ArchiveCard>
      <Touch aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.line}>
        <View style={[styles.badge, { backgroundColor: hexToRgba(color, 0.14) }]}>
          <SealWord word={name} size={18} room={40} color={inkOf(color, isDark)} />
        </View>
        <View style={styles.fill}>
          <Text weight="700">{`${organ}${t('在志为')}${shownName}`}</Text>
          <Text size="note" tone="sub">
            {`${tpl(t, '{element}行', { element: organElement })} · ${t('当前')} ${value}% / ${t('理想')} ${ideal}%`}
          </Text>
        </View>
        <StatusChip hasIcon status={status} />
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} tone="dim" />
      </Touch>
      {isOpen && (
        <View style={styles.body}>
          <OldSaying text={item.classic} />
          <Text size="body">{item.manifest}</Text>
          <Text role="heading" size="body" weight="700">
            {t('调养要点速览')}
          </Text>
          <DotLines lines={item.advice} />
          <Text size="detail" tone="sub">
            {labelled(t, `${t('情志相胜')} · ${winEmotion.name}${t('胜')}${shownName}`, winEmotion.reason)}
          </Text>
          <WellnessAdvice
            embedded
            type="emotion"
            subjectKey={name}
            date={date}
            sourceTitle={`${t('生命档案')}·${t('七情五志')}·${tpl(t, '{name}志', { name: shownName })}`}
            consultMessage={buildEmotionConsultMessage(item, t(EMOTION_STATUSES[status].word), t)}
          />
        </View>
      )}
    </ArchiveCard>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  badge: {
    width: 46,
    height: 46,
    padding: 4,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
  },
  fill: { flex: 1 },
  body: { gap: 12, marginTop: 14 },
});
