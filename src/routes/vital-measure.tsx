export { VitalMeasureScreen as default } from '@/checkup/single/VitalMeasureScreen';
