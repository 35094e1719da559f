export { SettingsRealnameScreen as default } from '@/settings/realname/RealNameScreen';
