export { FiveElementsTemperament as default } from '@/temperament/result/FiveElementsTemperament';
