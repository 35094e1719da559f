import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { SUPPORTED_LANGUAGES } from '@/i18n/languages';

/** For pages before the login, which nobody should have to read in a foreign language. */
export function LanguageButton() {
  const { t, resolvedLanguage, updatePref } = useSettings();
  const [isOpen, setIsOpen] = useState(false);
  const current = SUPPORTED_LANGUAGES.find(({ tag }) => tag === resolvedLanguage);
  const choose = (tag: string) => {
    updatePref('language', tag);
    setIsOpen(false);
  };
  return (
    <>
      <Touch
        aria-label={`${t('语言')} ${current?.nativeName}`}
        onPress={() => setIsOpen(true)}
        style={styles.button}
      >
        <Icon name="globe-outline" size={18} tone="primaryDeep" />
        <Text size="detail" weight="600" tone="primaryDeep">
          {current?.nativeName}
        </Text>
      </Touch>
      <Sheet open={isOpen} title={t('语言 Language')} onClose={() => setIsOpen(false)}>
        <Choices
          label={t('语言')}
          options={SUPPORTED_LANGUAGES}
          nameOf={({ nativeName }) => nativeName}
          isChosen={({ tag }) => tag === resolvedLanguage}
          onChoose={({ tag }) => choose(tag)}
        />
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  button: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 6 },
});
