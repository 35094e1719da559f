export { SettingsGeneralScreen as default } from '@/settings/display/GeneralScreen';
