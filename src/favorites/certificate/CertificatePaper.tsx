import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { momentOf } from '@/core/requests/replyFields';
import { Text } from '@/core/screen/Text';
import { hexToRgba } from '@/core/theme/skins';
import { labelled } from '@/i18n/joined';
import type { OfficerIdentity } from '@/profile/officer/officerApi';
import { OFFICER_KEYS } from '@/profile/officer/officerKeys';
import { serifStyle, useSerif } from '@/temperament/poster/serif';

import { CERTIFICATE } from './certificateColors';
import { RedSeal } from './RedSeal';

/** Paper, ink and gold are the same by day and by night. */

const CORNERS = [
  ['top', 'left'],
  ['top', 'right'],
  ['bottom', 'left'],
  ['bottom', 'right'],
] as const;

/** The certificate itself. What the service leaves out is said in the app's own words. */
export function CertificatePaper({ identity }: { identity: OfficerIdentity }) {
  const { t } = useSettings();
  const serif = serifStyle(useSerif());
  const { holder, seal, certNo, grantedAt, chenglanId } = identity;
  const granted = momentOf(grantedAt);
  return (
    <View style={styles.paper}>
      <View style={styles.frame}>
        {CORNERS.map(([edge, side]) => (
          <View key={edge + side} style={[styles.corner, styles[edge], styles[side]]} />
        ))}
        <Text size="heading" style={[styles.line, styles.header, serif]}>
          {t(identity.header || OFFICER_KEYS.certHeader)}
        </Text>
        <View style={styles.divider}>
          <View style={styles.rule} />
          <Text size="mark" style={styles.diamond}>
            ◆
          </Text>
          <View style={styles.rule} />
        </View>
        <Text size="body" style={styles.faded}>
          {t(identity.citation || OFFICER_KEYS.cite)}
        </Text>
        <Text size="title" weight="700" numberOfLines={1} style={styles.line}>
          {holder || t(OFFICER_KEYS.holder)}
        </Text>
        <Text role="heading" size="display" style={[styles.line, styles.title, serif]}>
          {t(identity.citationBody || identity.title || OFFICER_KEYS.badge)}
        </Text>
        <View style={styles.shortRule} />
        <Text size="body" style={styles.line}>
          {t(identity.merit || OFFICER_KEYS.merit)}
        </Text>
        <Text size="body" style={styles.line}>
          {t(identity.oath || OFFICER_KEYS.oath)}
        </Text>
        <View style={styles.seal}>
          <RedSeal lines={[t(seal || '澄岚'), t(OFFICER_KEYS.seal)]} />
        </View>
        <View style={styles.facts}>
          <Fact label={t(OFFICER_KEYS.certNo)} value={certNo ?? ''} isCode />
          <Fact label={t(OFFICER_KEYS.grantDate)} value={granted ? fmtDate(new Date(granted)) : ''} />
        </View>
        {!!chenglanId && (
          <Text size="note" style={[styles.faded, styles.number]}>
            {labelled(t, t('澄岚号'), chenglanId)}
          </Text>
        )}
        <Text size="detail" weight="600" style={styles.line}>
          {t(identity.issuer || OFFICER_KEYS.issuer)}
        </Text>
        <Text size="mark" style={styles.faded}>
          {t(identity.footnote || OFFICER_KEYS.footnote)}
        </Text>
      </View>
    </View>
  );
}

const Fact = ({ label, value, isCode }: { label: string; value: string; isCode?: boolean }) => (
  <View style={styles.fact}>
    <Text size="mark" style={styles.faded}>
      {label}
    </Text>
    <Text size="detail" style={[styles.line, isCode && styles.code]}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  paper: {
    padding: 8,
    borderRadius: 14,
    borderWidth: 2,
    borderColor: CERTIFICATE.gold,
    backgroundColor: CERTIFICATE.ground,
    boxShadow: '0 14px 36px rgba(96, 70, 20, 0.18)',
  },
  frame: {
    alignItems: 'center',
    gap: 12,
    paddingVertical: 30,
    paddingHorizontal: 20,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: CERTIFICATE.gold,
  },
  corner: { position: 'absolute', width: 18, height: 18, borderColor: CERTIFICATE.gold },
  top: { top: 7, borderTopWidth: 2 },
  bottom: { bottom: 7, borderBottomWidth: 2 },
  left: { left: 7, borderLeftWidth: 2 },
  right: { right: 7, borderRightWidth: 2 },
  line: { color: CERTIFICATE.ink, textAlign: 'center' },
  faded: { color: CERTIFICATE.faded, textAlign: 'center' },
  header: { letterSpacing: 1 },
  title: { color: CERTIFICATE.title },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  diamond: { color: CERTIFICATE.gold },
  rule: { width: 56, height: 1, backgroundColor: CERTIFICATE.gold },
  shortRule: { width: 36, height: 1, backgroundColor: CERTIFICATE.gold },
  seal: { marginVertical: 10 },
  facts: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    gap: 12,
    paddingTop: 14,
    borderTopWidth: 1,
    borderColor: hexToRgba(CERTIFICATE.gold, 0.5),
  },
  fact: { flex: 1, alignItems: 'center', gap: 2 },
  code: { fontFamily: 'monospace' },
  number: { alignSelf: 'flex-start' },
});
