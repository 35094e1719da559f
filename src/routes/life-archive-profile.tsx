export { LifeArchiveProfileScreen as default } from '@/records/profile/LifeArchiveProfileScreen';
