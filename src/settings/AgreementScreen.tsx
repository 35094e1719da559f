import { ScrollView, StyleSheet, View } from 'react-native';

import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { tpl } from '@/i18n/tpl';

import { legalDocOf } from './legal/legalDocs';
import { OPERATOR_COMPANY, SUPPORT_CONTACT, SUPPORT_EMAIL } from './legal/operator';

export function SettingsAgreementScreen() {
  const { type } = useSafeSearchParams<'/settings-agreement'>();
  const { t, palette, resolvedLanguage } = useSettings();
  const doc = legalDocOf(type);
  // A document is in one language from its first line to its last.
  const say = t(doc.intro) === doc.intro ? (text: string) => text : t;
  const names = {
    company: t(OPERATOR_COMPANY),
    contact: tpl(say, SUPPORT_CONTACT, { email: SUPPORT_EMAIL }),
  };

  const body = CLOSE_SET.test(resolvedLanguage) ? styles.body : styles.ragged;

  return (
    <Screen>
      <PageHeader title={t(doc.title)} />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
          <Text size="note" tone="sub">
            {say(doc.updated)}
          </Text>
          <Text style={body}>{tpl(say, doc.intro, names)}</Text>
          {doc.sections.map(({ h, p }) => (
            <View key={h} style={styles.section}>
              <Text role="heading" size="heading" weight="700" style={body}>
                {say(h)}
              </Text>
              <Text tone="sub" style={body}>
                {tpl(say, p, names)}
              </Text>
            </View>
          ))}
          <View style={[styles.end, { borderColor: palette.border }]}>
            <Text size="note" tone="sub" style={styles.centred}>
              {`${say('本协议最终解释权在法律允许范围内归运营主体所有')}\n${t(OPERATOR_COMPANY)}`}
            </Text>
          </View>
        </View>
      </ScrollView>
    </Screen>
  );
}

/** Their lines are evenly filled; others have long words or few blanks, and justified lines would tear these open. */
const CLOSE_SET = /^(zh|ja|ar)/;

const styles = StyleSheet.create({
  page: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', padding: 16 },
  card: { padding: 20, gap: 16, borderRadius: 20, borderWidth: 1 },
  section: { gap: 6 },
  // Reads in its own direction, whatever the screen's.
  body: { textAlign: 'justify' },
  ragged: { textAlign: 'left' },
  end: { marginTop: 8, paddingTop: 16, borderTopWidth: StyleSheet.hairlineWidth },
  centred: { textAlign: 'center' },
});
