import type { IconName } from '@/core/screen/Icon';
import { copyShareText } from '@/core/sharing/shareText';
import { useReadAloud } from '@/core/voice/readAloud/readAloud';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { useChatView } from '../chatView';
import type { ChatMessage } from '../conversation/chatMessage';
import { judgeAnswer, toggleFavorite } from '../conversation/reactions';
import { deleteMessage } from '../conversation/removing';
import { say } from '../conversation/say';
import { useConversation } from '../conversation/useConversation';
import { shareAnswerText } from '../sharing/shareConversation';

export type MessageAction = {
  label: string;
  icon: IconName;
  run: () => void;
  /** Of what holds until it is pressed again. */
  isOn?: boolean;
  isBusy?: boolean;
};

/** What can be done with a message, below the newest answer and in the menu of each. */
export function useMessageActions(message: ChatMessage) {
  const conversation = useConversation();
  const view = useChatView();
  const { id, content, favorited, liked, disliked } = message;
  const isPlaying = useReadAloud(({ playingId }) => playingId === id);
  const isLoading = useReadAloud(({ loadingId }) => loadingId === id);

  return {
    copy: {
      label: zh('复制'),
      icon: 'copy-outline',
      run: async () => {
        if (await copyShareText(content)) say(tg('已复制到剪贴板'));
      },
    },
    select: {
      label: zh('选取文本'),
      icon: 'text-outline',
      run: () => view.setState({ selectingId: id }),
    },
    play: {
      label: isPlaying ? zh('停止播放') : zh('播放'),
      icon: isPlaying ? 'stop-circle-outline' : 'volume-medium-outline',
      run: () => void useReadAloud.getState().speakMessage(id, content),
      isBusy: isLoading,
    },
    favorite: {
      label: zh('收藏'),
      icon: favorited ? 'star' : 'star-outline',
      run: () => void toggleFavorite(conversation, message),
      isOn: !!favorited,
    },
    share: { label: zh('分享'), icon: 'share-outline', run: () => void shareAnswerText(content) },
    like: {
      label: zh('有用'),
      icon: liked ? 'thumbs-up' : 'thumbs-up-outline',
      run: () => judgeAnswer(conversation, message, 'liked'),
      isOn: !!liked,
    },
    dislike: {
      label: zh('无用'),
      icon: disliked ? 'thumbs-down' : 'thumbs-down-outline',
      run: () => judgeAnswer(conversation, message, 'disliked'),
      isOn: !!disliked,
    },
    delete: { label: zh('删除'), icon: 'trash-outline', run: () => deleteMessage(conversation, message) },
    edit: {
      label: zh('编辑'),
      icon: 'create-outline',
      run: () => view.setState({ draft: { text: content } }),
    },
  } satisfies Record<string, MessageAction>;
}

export type MessageActionKey = keyof ReturnType<typeof useMessageActions>;
