export { ZodererChatScreen as default } from '@/social/chat/ZodererChatScreen';
