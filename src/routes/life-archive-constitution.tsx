export { ConstitutionScreen as default } from '@/temperament/constitution/ConstitutionScreen';
