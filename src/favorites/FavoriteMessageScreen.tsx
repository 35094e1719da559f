import { setStringAsync } from 'expo-clipboard';
import { ScrollView, StyleSheet, View } from 'react-native';

import { RichAIContent } from '@/chat/answer/RichAIContent';
import { cleanMessageContent } from '@/chat/answer/text/answerText';
import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { writtenByApp } from '@/core/navigation/writtenByApp';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text, useTypeSize } from '@/core/screen/Text';
import { SelectableWords } from '@/core/screen/text/MarkdownText';
import { zh } from '@/i18n/zh';

import { AnswerChip } from './AnswerChip';
import { FavoriteFooter } from './FavoriteFooter';
import { followUpOn } from './followUp';
import { NothingSaved } from './NothingSaved';
import { savedOn } from './savedDates';
import { StarButton } from './StarButton';
import { useFavorite } from './useFavorite';

/** A saved answer: to be read, copied and asked about. */
export function FavoriteMessageScreen() {
  const { palette, t } = useSettings();
  const typeSize = useTypeSize();
  const router = useSafeRouter();
  const { favorite, askToRemove, canRemove } = useFavorite('message');
  const { payload, createdAt } = favorite.data ?? {};
  const { content: answer = '', conversationId } = payload ?? {};

  const copy = async () => {
    try {
      if (!(await setStringAsync(answer))) throw new Error('The clipboard took nothing.');
    } catch (error) {
      console.warn('[favorite-message] 复制失败', error);
      return showAlert(t('复制失败，请稍后重试'));
    }
    showAlert(t('已复制'), t('收藏内容已复制到剪贴板'));
  };
  const goOn = () =>
    router.push(
      '/chat',
      conversationId ? { conversationId } : { message: writtenByApp(followUpOn(answer, t)) },
    );

  return (
    <Screen>
      <PageHeader title={t('回答收藏')} right={<StarButton disabled={!canRemove} onPress={askToRemove} />} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[page.column, styles.page]}>
        <Loaded
          resource={favorite}
          isEmpty={() => !answer}
          empty={<NothingSaved title={zh('收藏内容为空')} />}
        >
          {() => (
            <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
              <View style={styles.head}>
                <AnswerChip label={t('澄岚 AI 回答')} />
                <Text size="note" tone="sub">
                  {savedOn(createdAt, t)}
                </Text>
              </View>
              <SelectableWords value>
                <RichAIContent content={cleanMessageContent(answer)} fontSize={typeSize('reading')} />
              </SelectableWords>
              <Text size="note" tone="sub" style={styles.centred}>
                {t('内容由AI生成，仅作参考')}
              </Text>
            </View>
          )}
        </Loaded>
      </ScrollView>
      {!!answer && (
        <FavoriteFooter>
          <View style={styles.copy}>
            <Button kind="quiet" icon="copy-outline" label={t('复制全文')} onPress={copy} />
          </View>
          <View style={styles.goOn}>
            <Button icon="chatbubbles-outline" label={t('继续 AI 对话')} onPress={goOn} />
          </View>
        </FavoriteFooter>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  card: { gap: 14, padding: 18, borderRadius: 22, borderWidth: 1 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  centred: { textAlign: 'center' },
  // On a narrow phone its label would break.
  copy: { flex: 1, minWidth: 140 },
  goOn: { flex: 1.4 },
});
