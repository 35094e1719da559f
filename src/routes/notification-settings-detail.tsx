export { NotificationSettingsDetailScreen as default } from '@/settings/notices/NotificationSettingsDetailScreen';
