export { SettingsPermissionsScreen as default } from '@/settings/permissions/PermissionsScreen';
