export { MenstrualScreen as default } from '@/cycle/MenstrualScreen';
