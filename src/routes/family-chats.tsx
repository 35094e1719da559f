export { FamilyChatsScreen as default } from '@/social/chat/FamilyChatsScreen';
