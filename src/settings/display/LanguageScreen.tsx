import { ScrollView, StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Group } from '@/core/screen/settingsKit';
import { Text } from '@/core/screen/Text';
import { useIsRtl } from '@/core/screen/text/readingDirection';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { isZhLang } from '@/i18n/languageGroups';
import { isRtlLanguage, SUPPORTED_LANGUAGES } from '@/i18n/languages';

import { OptionRow } from '../parts/OptionRow';
import { CoverageGroup } from './CoverageGroup';

export function SettingsLanguageScreen() {
  const { prefs, resolvedLanguage, t, updatePref } = useSettings();
  const router = useSafeRouter();
  const isRtl = useIsRtl();
  const languages = [{ tag: 'system', nativeName: t('跟随系统') }, ...SUPPORTED_LANGUAGES];

  const choose = (tag: string) => {
    updatePref('language', tag);
    router.back();
  };

  return (
    <Screen>
      <PageHeader title={t('语言')} />
      <ScrollView contentContainerStyle={styles.page}>
        <Group title={t('语言 Language')}>
          <View role="radiogroup" aria-label={t('语言')}>
            {languages.map(({ tag, nativeName }) => (
              <OptionRow
                key={tag}
                label={nativeName}
                chosen={tag === prefs.language}
                last={tag === SUPPORTED_LANGUAGES.at(-1)?.tag}
                onPress={() => choose(tag)}
              />
            ))}
          </View>
        </Group>
        {/* Both kinds of Chinese are written by rule and lack nothing. */}
        {!isZhLang(resolvedLanguage) && <CoverageGroup key={resolvedLanguage} />}
        <View style={styles.hints}>
          <Text size="note" tone="sub">
            {t('选择界面显示语言；切换后立即生效，未覆盖的文案将以英文显示')}
          </Text>
          {isRtlLanguage(resolvedLanguage) && !isRtl && (
            <Text size="note" tone="primaryDeep">
              {t('阿拉伯语采用从右到左排版，重启 APP 后排版方向将完全生效（界面文字已切换）')}
            </Text>
          )}
        </View>
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: 28 },
  hints: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 8,
    paddingTop: 14,
    paddingHorizontal: 20,
  },
});
