export { CultivationSettingsScreen as default } from '@/cultivation/settings/CultivationSettingsScreen';
