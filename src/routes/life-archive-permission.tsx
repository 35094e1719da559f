export { LifeArchivePermission as default } from '@/records/settings/LifeArchivePermission';
