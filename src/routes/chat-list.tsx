export { ChatListScreen as default } from '@/chat/conversations/ChatListScreen';
