/*
 * Shows one match and hands each press to its parent through callbacks, keeping no state of its
 * own. The match's two flags choose what stands in the middle: a line saying that both agreed, or
 * the button for agreeing. A press therefore changes nothing here until the parent passes in a new
 * match or a new busy flag.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';

import type { HeartMatch } from './heartMatch';

type MatchCardProps = {
  match: HeartMatch;
  /**
   * Disables agreeing and reporting while true. Moving on to another person stays possible, as
   * that button takes no disabled flag.
   */
  isBusy: boolean;
  onAccept: () => void;
  onNext: () => void;
  onReport: () => void;
};

/** Somebody was met; both have to want more. */
export function MatchCard({ match, isBusy, onAccept, onNext, onReport }: MatchCardProps) {
  const { t, palette } = useSettings();
  // A match without reasons gets an empty list, so the map below draws nothing. bothAccepted is
  // tested first; myAccepted counts only while it is false, and then keeps the button in place,
  // disabled, with the waiting label.
  const { reasons = [], myAccepted, bothAccepted } = match;
  return (
    <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <Text role="heading" size="title" weight="700">
        {t('遇到一位同频的人')}
      </Text>
      {reasons.map((reason) => (
        <View key={reason} style={styles.line}>
          <Icon name="sparkles" size={17} tone="primary" />
          <Text size="body" style={styles.fill}>
            {t(reason)}
          </Text>
        </View>
      ))}
      <Text size="note" tone="sub">
        {t('匹配只看两个人是否在同一分钟里点了「此刻心动」，不代表对方想法，也不会显示任何生理数值。')}
      </Text>
      {bothAccepted ? (
        <View style={styles.line}>
          <Icon name="checkmark-circle" tone="safe" />
          <Announced weight="600" style={styles.fill}>
            {t('双方都愿意聊聊，可以开始对话了')}
          </Announced>
        </View>
      ) : (
        <Button
          label={myAccepted ? t('已表达意愿，等对方回应') : t('愿意聊聊')}
          disabled={myAccepted || isBusy}
          onPress={onAccept}
        />
      )}
      <ButtonRow>
        <Button kind="quiet" label={t('换一个')} onPress={onNext} />
        <Button kind="danger" label={t('举报')} disabled={isBusy} onPress={onReport} />
      </ButtonRow>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { alignSelf: 'stretch', gap: 14, padding: 20, borderRadius: 24, borderWidth: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
