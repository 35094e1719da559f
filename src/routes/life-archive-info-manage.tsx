export { LifeArchiveInfoManageScreen as default } from '@/records/profile/LifeArchiveInfoManageScreen';
