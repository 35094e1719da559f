import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

const INTRO = zh('澄岚高度重视每位家庭成员的档案隐私：');
const RULES = zh([
  '· 你可以为家人建立档案并查看其概览信息（生命指数、体质速览等）。',
  '· 家人的详细档案（天文运气、地理水土、心身人事等）需其本人注册登录并授权后方可查看。',
  '· 家人可随时在其「设置 - 家人与授权」中管理或收回授权。',
  '· 每次授权与收回都有记录，可在「授权管理」查看。',
]);

/** Who may see what of a relative's archive. */
export function GrantsDialog({ open, onClose }: { open: boolean; onClose: () => void }) {
  const { t } = useSettings();
  return (
    <Dialog open={open} label={t('家人档案授权机制')} onClose={onClose}>
      <ScrollView style={styles.words} contentContainerStyle={styles.content}>
        <Text role="heading" size="heading" weight="700" style={styles.title}>
          {t('家人档案授权机制')}
        </Text>
        <Text size="body">{t(INTRO)}</Text>
        <View style={styles.rules}>
          {RULES.map((rule) => (
            <Text key={rule} size="body" tone="sub">
              {t(rule)}
            </Text>
          ))}
        </View>
      </ScrollView>
      <Button label={t('我知道了')} onPress={onClose} />
    </Dialog>
  );
}

const styles = StyleSheet.create({
  words: { flexGrow: 0, flexShrink: 1 },
  content: { gap: 14, paddingHorizontal: 4 },
  title: { textAlign: 'center' },
  rules: { gap: 8 },
});
