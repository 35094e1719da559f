export { LifeArchiveNotifications as default } from '@/records/settings/LifeArchiveNotifications';
