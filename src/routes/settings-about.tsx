export { SettingsAboutScreen as default } from '@/settings/about/AboutScreen';
