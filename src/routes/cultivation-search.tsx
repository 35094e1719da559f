export { CultivationSearchScreen as default } from '@/cultivation/search/CultivationSearchScreen';
