export { SettingsServiceScreen as default } from '@/settings/service/ServiceScreen';
