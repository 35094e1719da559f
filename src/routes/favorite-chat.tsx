export { FavoriteChatScreen as default } from '@/favorites/FavoriteChatScreen';
