export { SettingsThemeScreen as default } from '@/settings/theme/ThemeScreen';
