import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { SolidBtn } from '@/store/kit/buttons';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';

export function FailureView({ message, onLeave }: { message: string; onLeave: () => void }) {
  const { t } = useSettings();
  const title = useScreenTitle(t('魔镜模式暂时不可用'));
  return (
    <View style={styles.view}>
      <Icon name="alert-circle-outline" size={56} color={PAINT.saffron} />
      <ConsoleText {...title} size="title" weight="700" style={styles.centred}>
        {t('魔镜模式暂时不可用')}
      </ConsoleText>
      <ConsoleNews tone="sub" style={styles.centred}>
        {message}
      </ConsoleNews>
      <SolidBtn label={t('回到图文模式')} onPress={onLeave} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 14 * REACH, padding: 32 * REACH },
  centred: { textAlign: 'center' },
  button: { marginTop: 14 * REACH, alignSelf: 'center' },
});
