import { StyleSheet, View } from 'react-native';

import { TextLink } from '@/core/screen/TextLink';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';

export function AgreementRow({
  isAgreed,
  onChange,
}: {
  isAgreed: boolean;
  onChange: (isAgreed: boolean) => void;
}) {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const userAgreement = t('《用户协议》');
  const privacyPolicy = t('《隐私政策》');
  return (
    <View style={styles.row}>
      <Touch
        role="checkbox"
        aria-checked={isAgreed}
        aria-label={[t('我已阅读并同意'), userAgreement, t('和'), privacyPolicy].join(' ')}
        onPress={() => onChange(!isAgreed)}
        style={styles.consent}
      >
        <View
          style={[
            styles.box,
            { borderColor: palette.dim },
            isAgreed && { borderColor: palette.primary, backgroundColor: palette.primary },
          ]}
        >
          {isAgreed && <Icon name="checkmark" size={14} color={WHITE} />}
        </View>
        <Text size="detail" tone="sub">
          {t('我已阅读并同意')}
        </Text>
      </Touch>
      <TextLink
        size="detail"
        label={userAgreement}
        onPress={router.to('/settings-agreement', { type: 'user' })}
      />
      <Text size="detail" tone="sub">
        {t('和')}
      </Text>
      <TextLink
        size="detail"
        label={privacyPolicy}
        onPress={router.to('/settings-agreement', { type: 'privacy' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', alignItems: 'center', gap: 4 },
  consent: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44, marginVertical: -8 },
  box: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 1.5,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
