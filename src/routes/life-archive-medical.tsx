export { LifeArchiveMedicalScreen as default } from '@/records/papers/LifeArchiveMedicalScreen';
