export { MedicalCardScreen as default } from '@/records/history/MedicalCardScreen';
