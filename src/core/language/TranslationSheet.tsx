import { setStringAsync } from 'expo-clipboard';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';

type TranslationSheetProps = {
  open: boolean;
  original: string;
  translated: string;
  onClose: () => void;
};

export function TranslationSheet({ open, original, translated, onClose }: TranslationSheetProps) {
  const { t } = useSettings();
  return (
    <Sheet open={open} title={t('翻译结果')} onClose={onClose}>
      <Text size="note" tone="sub">
        {t('原文')}
      </Text>
      <Text size="body" tone="sub">
        {original}
      </Text>
      <Text size="note" tone="sub">
        {t('译文')}
      </Text>
      <Text selectable>{translated}</Text>
      <Button
        label={t('复制译文')}
        onPress={() => {
          // Where a browser refuses, the text can be selected.
          void setStringAsync(translated).catch(() => {});
          onClose();
        }}
      />
    </Sheet>
  );
}
