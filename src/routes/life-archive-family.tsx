export { LifeArchiveFamilyScreen as default } from '@/family/archive/LifeArchiveFamilyScreen';
