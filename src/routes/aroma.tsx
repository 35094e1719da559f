export { AromaScreen as default } from '@/aroma/AromaScreen';
