export { SettingsLanguageScreen as default } from '@/settings/display/LanguageScreen';
