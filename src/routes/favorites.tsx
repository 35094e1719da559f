export { FavoritesScreen as default } from '@/favorites/FavoritesScreen';
