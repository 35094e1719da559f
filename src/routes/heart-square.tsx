export { HeartSquareScreen as default } from '@/social/heart/HeartSquareScreen';
