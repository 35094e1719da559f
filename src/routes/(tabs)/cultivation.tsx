export { CultivationScreen as default } from '@/cultivation/day/CultivationScreen';
