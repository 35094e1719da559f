export { FavoriteMessageScreen as default } from '@/favorites/FavoriteMessageScreen';
