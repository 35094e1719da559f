export { SettingsScreen as default } from '@/settings/hub/SettingsScreen';
