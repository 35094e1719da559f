import { StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { say } from '../conversation/say';

import { deleteChat, useChatList, type ChatListEntry } from './chatListApi';
import { ChatListRow } from './ChatListRow';

/** Its conversation is led by the mirror. */
const MIRROR_TITLE = 'radu';

export function ChatListScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const list = useChatList();
  const remove = useWrite(deleteChat, {
    stale: [['conversations']],
    otherwise: zh('删除失败，请重试'),
    onFailure: (reason) => say(t(reason)),
  });

  const start = () => router.push('/chat', { newChat: 'true' });
  const open = ({ id, title }: ChatListEntry) =>
    router.push('/chat', {
      conversationId: id,
      ...(title === MIRROR_TITLE && { virozaChat: 'true' }),
    });
  const askToDelete = ({ id, title }: ChatListEntry) =>
    showAlert(t('删除对话'), tpl(t, '确定要删除"{title}"吗？', { title }), [
      { text: t('取消'), style: 'cancel' },
      { text: t('删除'), style: 'destructive', onPress: () => void remove.run(id) },
    ]);
  return (
    <Screen>
      <PageHeader
        title={t('消息')}
        right={<IconButton icon="create-outline" label={t('开始新对话')} onPress={start} />}
      />
      <PagedList
        list={list}
        empty={
          <Notice icon="chatbubble-ellipses-outline" title={t('暂无对话')}>
            <Button icon="add" label={t('开始新对话')} onPress={start} />
          </Notice>
        }
        keyExtractor={({ id }) => id}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => (
          <ChatListRow
            entry={item}
            isMirror={item.title === MIRROR_TITLE}
            onPress={() => open(item)}
            onLongPress={() => askToDelete(item)}
          />
        )}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 6, paddingBottom: 40 } });
