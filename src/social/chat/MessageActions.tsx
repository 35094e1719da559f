/*
 * Offers copying, translating and explaining for the message it is given, and shows what comes of
 * it. The menu is open as long as message is set, and the caller closes it by clearing that prop.
 * The work goes on after that, so the message is remembered here, and the outcome lives in a state
 * of its own that feeds one of two sheets.
 */
import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { GlossarySheet } from '@/core/language/GlossarySheet';
import { TranslationSheet } from '@/core/language/TranslationSheet';
import { translateText } from '@/core/language/translateText';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Announced } from '@/core/screen/Announced';
import { WHITE } from '@/core/theme/tokens';
import { needsTranslation } from '@/i18n/textTranslation';

import { MenuSheet, type MenuItem } from '../look/MenuSheet';
import { PICTURE_SHADES } from '../look/qc';
import type { DmMessage } from '../messages/dmRecords';

/**
 * The kind chooses the sheet. The texts are stored with it, so an open sheet keeps its content
 * when another message is pressed.
 */
type Result =
  { kind: 'translation'; original: string; translated: string } | { kind: 'glossary'; text: string };

/** What a long press on a message offers, and what comes of it. */
export function MessageActions({ message, onClose }: { message?: DmMessage; onClose: () => void }) {
  const { t, resolvedLanguage: lang } = useSettings();
  const [isTranslating, setIsTranslating] = useState(false);
  const [result, setResult] = useState<Result>();
  // Kept apart from result, so that closing a sheet leaves its text in place while it goes.
  const [isResultOpen, setIsResultOpen] = useState(false);
  // It stays what it was about while the menu leaves.
  const [last, setLast] = useState(message);
  // Setting state while rendering makes React start this component over at once with the new
  // value, and the comparison stops it from repeating. An undefined message changes nothing, which
  // is how last survives the closing of the menu.
  if (message && message !== last) setLast(message);
  const content = last?.content ?? '';

  const show = (next: Result) => {
    setResult(next);
    setIsResultOpen(true);
  };
  const translate = async () => {
    if (!content.trim()) return;
    setIsTranslating(true);
    try {
      // An empty translation falls back to the original, so the sheet has something to show.
      const translated = (await translateText(content, { lang })) || content;
      show({ kind: 'translation', original: content, translated });
    } catch {
      showAlert(t('翻译失败'), t('请检查网络后重试'));
    }
    // Reached after success and failure alike, because the catch above ends the error there;
    // otherwise the veil would stay.
    setIsTranslating(false);
  };
  const items: MenuItem[] = [
    // Where a browser refuses, there is nothing to be told that one does not see.
    { label: t('复制'), icon: 'copy-outline', run: () => void setStringAsync(content).catch(() => {}) },
  ];
  // A message with empty content has nothing to translate or explain, so its menu holds copying
  // alone.
  if (content) {
    items.push(
      {
        label: needsTranslation(content, lang) ? t('翻译为当前语言') : t('翻译'),
        icon: 'language-outline',
        run: () => void translate(),
      },
      { label: t('名词释义'), icon: 'book-outline', run: () => show({ kind: 'glossary', text: content }) },
    );
  }
  // Can serve both sheets because result has one kind at a time, so at most one of them is
  // rendered.
  const frame = { open: isResultOpen, onClose: () => setIsResultOpen(false) };
  return (
    <>
      <MenuSheet open={!!message} title={t('消息操作')} items={items} onClose={onClose} />
      {result?.kind === 'translation' && <TranslationSheet {...frame} {...result} />}
      {result?.kind === 'glossary' && <GlossarySheet {...frame} text={result.text} />}
      {isTranslating && (
        <View style={styles.veil}>
          <ActivityIndicator color={WHITE} />
          <Announced style={styles.light}>{t('正在翻译…')}</Announced>
        </View>
      )}
    </>
  );
}

/**
 * The veil lets touches through (pointerEvents 'none'), so it shows that work is going on without
 * blocking the conversation beneath.
 */
const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    backgroundColor: PICTURE_SHADES.light,
    pointerEvents: 'none',
  },
  light: { color: WHITE },
});
