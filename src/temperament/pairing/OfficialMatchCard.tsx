/*
 * Shows one officially named pairing for a type as a card with figure, relation label, type name
 * and reason. How much appears depends on whether the pairing carries a target, the full type card
 * behind its code. With a target the card also has a title, an element and form tag and a chevron,
 * and a press opens that type's page. Without one it is disabled and shows just the code and name.
 */
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { DigitalHumanAvatar } from '@/persona/digitalHuman';
import { codeWithTitle } from '@/persona/typeCaption';
import { said } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';

import type { OfficialPairing } from './pairingApi';

type OfficialMatchCardProps = {
  label: string;
  icon: IconName;
  /**
   * Six-digit hex, because the warning border appends the alpha digits 99, which is 153 of 255 or
   * 60%.
   */
  color: string;
  pairing: OfficialPairing;
  /**
   * Swaps the neutral border for one in the card's colour; the label and icon have that colour
   * either way.
   */
  isWarning?: boolean;
};

/** One of the three pairs that the table names for a type. */
export function OfficialMatchCard({ label, icon, color, pairing, isWarning }: OfficialMatchCardProps) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  // code and name come from the pairing itself, so the figure and heading work even without a
  // target. The press handler tests target again although the card is disabled then, as the type
  // needs narrowing before its code is read.
  const { code, name, reason, target } = pairing;
  return (
    <Touch
      disabled={!target}
      onPress={() => target && router.push('/five-elements-temperament', { code: target.code })}
      style={[
        styles.card,
        { backgroundColor: palette.card, borderColor: isWarning ? `${color}99` : palette.border },
      ]}
    >
      <DigitalHumanAvatar names={[code, name]} style={styles.figure} />
      <View style={styles.words}>
        <View style={styles.line}>
          <Icon name={icon} size={15} color={color} />
          <Text size="detail" weight="700" color={color}>
            {label}
          </Text>
        </View>
        <Text size="heading" weight="700">
          {target ? codeWithTitle(t, { code, name, title: target.title }) : t(`${code}·${name}`)}
        </Text>
        {!!reason && (
          <Text size="detail" tone="sub" numberOfLines={3}>
            {said(t, reason)}
          </Text>
        )}
        {target && (
          <Text size="note" style={[styles.tag, { backgroundColor: `${target.colorHex}66` }]}>
            {tpl(t, '{el}行 · {form}形态', { el: t(target.element), form: t(target.form) })}
          </Text>
        )}
      </View>
      {target && <Icon name="chevron-forward" size={17} tone="dim" />}
    </Touch>
  );
}

/**
 * The words take the width between figure and chevron. The tag aligns itself to the start so that
 * its background hugs the text instead of filling the column.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 14,
    borderRadius: 20,
    borderWidth: 1,
  },
  figure: { width: 62, height: 93 },
  words: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
  },
});
