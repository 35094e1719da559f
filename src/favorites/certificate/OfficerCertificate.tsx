import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Breath } from '@/core/screen/motion/Breath';
import { Text } from '@/core/screen/Text';
import {
  claimOfficer,
  ensureOfficerIdentity,
  withTimeout,
  type OfficerIdentity,
} from '@/profile/officer/officerApi';
import { OFFICER_KEYS } from '@/profile/officer/officerKeys';

import { CertificatePaper } from './CertificatePaper';
import { RedSeal } from './RedSeal';

type OfficerCertificateProps = {
  token: string | null;
  /** An invitation to accept before the certificate is read. */
  code?: string;
};

const PATIENCE_MS = 15_000;

/** The user's certificate as an experience officer, or how to become one. */
export function OfficerCertificate({ token, code }: OfficerCertificateProps) {
  const { t } = useSettings();
  const [identity, setIdentity] = useState<OfficerIdentity | null>(null);
  const [isLoading, setIsLoading] = useState(true);
  /** What became of the invitation: a source text. */
  const [note, setNote] = useState('');
  const latest = useRef(0);

  const load = useCallback(async () => {
    const turn = ++latest.current;
    setIsLoading(true);
    const session = token ?? undefined;
    const claim = code ? await claimOfficer(code, 'app_message', session) : undefined;
    const found = await withTimeout(ensureOfficerIdentity(session), PATIENCE_MS, null);
    if (turn !== latest.current) return;
    setNote(claim?.ok ? OFFICER_KEYS.claimed : (claim?.message ?? ''));
    setIdentity(found);
    setIsLoading(false);
  }, [token, code]);

  useFocusEffect(
    useCallback(() => {
      void load();
      return () => void latest.current++;
    }, [load]),
  );

  if (isLoading) return <Breath />;
  const noteLine = !!note && (
    <Text size="detail" tone="sub" style={styles.centred}>
      {t(note)}
    </Text>
  );
  if (identity) {
    return (
      <>
        {noteLine}
        <CertificatePaper identity={identity} />
      </>
    );
  }
  return (
    <View style={styles.empty}>
      <RedSeal lines={[t('澄岚')]} />
      <Text role="heading" size="heading" weight="700" style={[styles.centred, styles.title]}>
        {t(OFFICER_KEYS.empty)}
      </Text>
      <Text size="body" tone="sub" style={styles.centred}>
        {t(OFFICER_KEYS.emptyHint)}
      </Text>
      {noteLine}
      <View style={styles.again}>
        <Button kind="quiet" icon="refresh" label={t('重新检查')} onPress={load} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  empty: { alignItems: 'center', gap: 10, paddingTop: 64, paddingHorizontal: 24 },
  title: { marginTop: 18 },
  again: { marginTop: 14 },
});
