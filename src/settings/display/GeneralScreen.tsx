import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Group, Row } from '@/core/screen/settingsKit';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { SUPPORTED_LANGUAGES } from '@/i18n/languages';

import { OptionChips } from '../parts/OptionChips';
import { CalendarGroup } from './CalendarGroup';
import { clearImageCache } from './clearImageCache';
import { FONT_SIZE_OPTIONS } from './displayOptions';

const SAY_CLEARED_MS = 1800;

/** How the app reads and looks. */
export function SettingsGeneralScreen() {
  const { prefs, palette, t, updatePref } = useSettings();
  const router = useSafeRouter();
  const language = SUPPORTED_LANGUAGES.find(({ tag }) => tag === prefs.language);
  const [isCleared, setIsCleared] = useState(false);
  useEffect(() => {
    if (!isCleared) return;
    const timer = setTimeout(() => setIsCleared(false), SAY_CLEARED_MS);
    return () => clearTimeout(timer);
  }, [isCleared]);

  const clear = () =>
    clearImageCache().then(
      () => setIsCleared(true),
      () => showAlert(t('提示'), t('清理失败，请稍后重试')),
    );

  return (
    <Screen>
      <PageHeader title={t('通用设置')} />
      <ScrollView contentContainerStyle={styles.page}>
        <Group title={t('语言 Language')}>
          <Row
            last
            icon="language-outline"
            label={t('语言')}
            value={language?.nativeName ?? t('跟随系统')}
            onPress={router.to('/settings-language')}
          />
        </Group>
        <CalendarGroup />
        <Group title={t('字体大小')}>
          <View style={styles.block}>
            <OptionChips
              label={t('字体大小')}
              options={FONT_SIZE_OPTIONS}
              value={prefs.fontSize}
              onChange={(size) => updatePref('fontSize', size)}
            />
            <View style={[styles.preview, { backgroundColor: palette.primaryLight }]}>
              <Text weight="700">{t('澄岚 · 字体预览')}</Text>
              <Text size="detail" tone="sub">
                {t('澄岚，见心见世界。当前字号会实时应用于设置与相关页面。')}
              </Text>
            </View>
          </View>
        </Group>
        <Group title={t('长辈模式')}>
          <Row
            last={!prefs.elderMode}
            icon="glasses-outline"
            label={t('长辈模式')}
            desc={t('开启后使用特大字体、更高对比度，并简化部分交互')}
            right={
              <Switch
                label={t('长辈模式')}
                value={prefs.elderMode}
                onChange={(isOn) => updatePref('elderMode', isOn)}
              />
            }
          />
          {prefs.elderMode && (
            <View style={[styles.note, { backgroundColor: palette.primaryLight }]}>
              <Icon name="checkmark-circle" size={16} tone="primaryDeep" />
              <Text size="note" tone="primaryDeep" style={styles.fill}>
                {t('长辈模式已开启：字号已调整为特大，功能入口保持精简。')}
              </Text>
            </View>
          )}
        </Group>
        <Group title={t('存储')}>
          <Row
            last
            icon="trash-outline"
            label={t('清除缓存')}
            desc={t('清理图片等本地缓存，不会删除你的档案数据')}
            value={isCleared ? t('已清理') : undefined}
            onPress={clear}
          />
        </Group>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 28 },
  block: { padding: 14, gap: 8 },
  preview: { padding: 14, borderRadius: 14, gap: 4 },
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 14, paddingVertical: 10 },
  fill: { flex: 1 },
});
