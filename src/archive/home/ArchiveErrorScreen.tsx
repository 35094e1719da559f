/*
 * Fills the page with a translated notice, the start of the error's message and a button that
 * calls `retry`. If the retry fails as well, the failure is logged and the page stays up, ready
 * for another press.
 */
import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { PlainText } from '@/core/screen/text/PlainText';
import { Touch } from '@/core/screen/Touch';
import { T, WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';

/**
 * Counted in UTF-16 units by `slice`. A message of 500 is cut to its first 140, which limits how
 * far it can push the button down.
 */
const LONGEST_MESSAGE = 140;

/**
 * The `unknown` result lets a caller pass a plain function as well as one that returns a promise.
 */
type ArchiveErrorScreenProps = { error: Error; retry: () => unknown };

/** Stands in for the archive when drawing it has failed; what may be at fault is not used here. */
export function ArchiveErrorScreen({ error, retry }: ArchiveErrorScreenProps) {
  const { t, palette } = useSettings();
  // An empty message remains an empty string, and the `message &&` below then adds neither text
  // nor blank lines to the notice.
  const message = error.message.slice(0, LONGEST_MESSAGE);
  const tryAgain = async () => {
    try {
      // The `await` brings a rejected promise into the `catch`, just like a direct throw. Without
      // it a rejection would go unhandled.
      await retry();
    } catch (failure) {
      // This page stays, with the same way out.
      console.error(failure);
    }
  };
  return (
    <View style={[styles.page, { backgroundColor: palette.bg }]}>
      <Icon name="alert-circle-outline" size={64} color={T.gold} />
      <PlainText role="heading" style={[styles.title, { color: palette.text }]}>
        {t('生命档案暂时无法加载')}
      </PlainText>
      <PlainText style={[styles.text, { color: palette.sub }]}>
        {t('页面渲染遇到异常，可重试或稍后再来。您的数据不会受影响。') + (message && `\n\n${message}`)}
      </PlainText>
      <Touch onPress={tryAgain} style={styles.button}>
        <PlainText style={styles.label}>{t('重新加载')}</PlainText>
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    padding: 32,
  },
  title: { fontSize: TYPE.heading, fontWeight: '700', textAlign: 'center' },
  text: { maxWidth: 360, fontSize: TYPE.body, lineHeight: 22, textAlign: 'center' },
  button: {
    minHeight: 48,
    marginTop: 8,
    paddingHorizontal: 32,
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: T.gold,
  },
  label: { fontSize: TYPE.heading, fontWeight: '700', color: WHITE },
});
