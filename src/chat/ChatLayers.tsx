import { ImageViewerModal } from '@/core/images/ImageViewerModal';
import { GlossarySheet } from '@/core/language/GlossarySheet';
import { TranslationSheet } from '@/core/language/TranslationSheet';
import type { ConsultChoice } from '@/core/profiles/useConsultChoice';

import { QuickMemoSheet } from './answer/memo/QuickMemoSheet';
import { PlanTaskSheet } from './calendar/PlanTaskSheet';
import { useChatView, useChatViewState } from './chatView';
import { ChatConsultPicker } from './composer/ChatConsultPicker';
import { sendVoiceMessage, sendWords } from './conversation/sending';
import { useConversation, useMessage } from './conversation/useConversation';
import { ConversationMenu } from './menus/ConversationMenu';
import { MessageMenu } from './menus/MessageMenu';
import { TextSettings } from './menus/TextSettings';
import { VoiceSettings } from './menus/VoiceSettings';

/** What was opened over the conversation. The last one stays for its way out. */
export function ChatLayers({ consult }: { consult: ConsultChoice }) {
  const conversation = useConversation();
  const view = useChatView();
  const layer = useChatViewState((state) => state.layer);
  const open = useChatViewState((state) => state.isLayerOpen);
  if (!layer) return null;
  const frame = { open, onClose: view.close };
  switch (layer.kind) {
    case 'photo':
      return <ImageViewerModal visible={open} uri={layer.uri} onClose={view.close} />;
    case 'message-menu':
      return <OneMessageMenu {...frame} id={layer.messageId} />;
    case 'conversation-menu':
      return <ConversationMenu {...frame} />;
    case 'text-settings':
      return <TextSettings {...frame} />;
    case 'voice-settings':
      return <VoiceSettings {...frame} />;
    case 'consult':
      return <ChatConsultPicker {...frame} consult={consult} />;
    case 'translation':
      return <TranslationSheet {...frame} original={layer.original} translated={layer.translated} />;
    case 'glossary':
      return <GlossarySheet {...frame} text={layer.text} />;
    case 'plan':
      return <PlanTaskSheet {...frame} text={layer.text} />;
    case 'memo':
      return (
        <QuickMemoSheet
          {...frame}
          text={layer.text}
          noted={layer.noted}
          onAskAI={(changed) => {
            view.close();
            const text = changed || layer.text;
            if (layer.spoken) sendVoiceMessage(conversation, { ...layer.spoken, text });
            else sendWords(conversation, { text });
          }}
        />
      );
  }
}

function OneMessageMenu({ id, ...frame }: { id: string; open: boolean; onClose: () => void }) {
  const message = useMessage(id);
  return message && <MessageMenu {...frame} message={message} />;
}
