export { CalorieScreen as default } from '@/body/calories/CalorieScreen';
