export { SettingsDataListScreen as default } from '@/settings/about/DataListScreen';
