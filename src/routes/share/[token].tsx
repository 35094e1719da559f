export { ShareConversationScreen as default } from '@/chat/sharing/ShareConversationScreen';
