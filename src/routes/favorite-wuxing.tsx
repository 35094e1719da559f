export { FavoriteWuxingScreen as default } from '@/favorites/FavoriteWuxingScreen';
