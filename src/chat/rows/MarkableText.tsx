import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { copyShareText } from '@/core/sharing/shareText';
import { stripMarkdown } from '@/core/voice/readAloud/stripMarkdown';
import { tg } from '@/i18n/translate';

import { useChatView } from '../chatView';
import { say } from '../conversation/say';

/** An answer as plain text, of which any part can be marked and copied. */
export function MarkableText({ content, textSize }: { content: string; textSize: number }) {
  const { palette, t } = useSettings();
  const view = useChatView();
  const text = stripMarkdown(content);
  const leave = () => view.setState({ selectingId: undefined });
  const copyAll = async () => {
    if (await copyShareText(text)) say(tg('已复制全部内容'));
    leave();
  };
  return (
    <View style={styles.body}>
      <View style={[styles.bar, { backgroundColor: palette.primaryLight }]}>
        <Icon name="text-outline" size={15} tone="primaryDeep" />
        <Text size="note" tone="primaryDeep" style={styles.hint}>
          {t('长按拖动选择文字')}
        </Text>
        <TextLink label={t('复制全部')} onPress={copyAll} />
        <TextLink label={t('完成')} onPress={leave} />
      </View>
      <Text selectable size={textSize} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: 10 },
  bar: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 14,
    borderRadius: 16,
  },
  hint: { flex: 1 },
  text: { userSelect: 'text' },
});
