export { LuckScreen as default } from '@/reckoning/luck/LuckScreen';
