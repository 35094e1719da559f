import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { translateText } from '@/core/language/translateText';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Dialog } from '@/core/screen/Dialog';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { glossaryHits, needsTranslation } from '@/i18n/textTranslation';
import { zh } from '@/i18n/zh';

import { useChatView } from '../chatView';
import type { ChatMessage } from '../conversation/chatMessage';
import { useConversation } from '../conversation/useConversation';
import { diagnoseVoiceMessage } from '../voice/diagnoseVoice';

import { useMessageActions, type MessageAction } from './useMessageActions';

type MessageMenuProps = { open: boolean; message: ChatMessage; onClose: () => void };

/** What can be done with one message: the menu of a long press. */
export function MessageMenu({ open, message, onClose }: MessageMenuProps) {
  const { t } = useSettings();
  const actions = useMenuActions(message);
  return (
    <Dialog open={open} label={t('消息操作')} onClose={onClose}>
      <View style={styles.grid}>
        {actions.map(({ label, icon, run, isOn }) => (
          <Touch
            key={label}
            onPress={() => {
              onClose();
              run();
            }}
            style={styles.item}
          >
            <Icon name={icon} size={24} tone={isOn ? 'primary' : 'primaryDeep'} />
            <Text size="note" tone="sub" style={styles.label}>
              {t(label)}
            </Text>
          </Touch>
        ))}
      </View>
    </Dialog>
  );
}

function useMenuActions(message: ChatMessage): readonly MessageAction[] {
  const { resolvedLanguage: lang, t } = useSettings();
  const conversation = useConversation();
  const view = useChatView();
  const actions = useMessageActions(message);
  const { role, msgType, content } = message;

  if (role === 'user') {
    const { edit, copy, delete: remove, share } = actions;
    const diagnose: MessageAction = {
      label: zh('声音闻诊'),
      icon: 'pulse-outline',
      run: () => void diagnoseVoiceMessage(conversation, message),
    };
    return [edit, copy, remove, share, ...(msgType === 'voice' ? [diagnose] : [])];
  }

  const translate = async () => {
    try {
      const translated = (await translateText(content, { lang })) || content;
      view.open({ kind: 'translation', original: content, translated });
    } catch {
      showAlert(t('翻译失败'), t('请检查网络后重试'));
    }
  };
  const { copy, play, select, like, dislike, delete: remove, favorite, share } = actions;
  const more: (MessageAction | false)[] = [
    {
      label: zh('加到日历'),
      icon: 'calendar-outline',
      run: () => view.open({ kind: 'plan', text: content }),
    },
    needsTranslation(content, lang) && {
      label: zh('翻译'),
      icon: 'language-outline',
      run: () => void translate(),
    },
    glossaryHits(content).length > 0 && {
      label: zh('名词释义'),
      icon: 'book-outline',
      run: () => view.open({ kind: 'glossary', text: content }),
    },
  ];
  return [copy, play, select, like, dislike, remove, favorite, share, ...more.filter((action) => !!action)];
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 10 },
  item: { width: '25%', minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: 6 },
  label: { textAlign: 'center' },
});
