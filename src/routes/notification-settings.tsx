export { NotificationSettingsScreen as default } from '@/settings/notices/NotificationSettingsScreen';
