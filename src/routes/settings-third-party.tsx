export { SettingsThirdPartyScreen as default } from '@/settings/about/ThirdPartyScreen';
