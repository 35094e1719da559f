export { VitalCheckupScreen as default } from '@/checkup/twoMinutes/VitalCheckupScreen';
