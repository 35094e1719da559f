export { SettingsAgreementScreen as default } from '@/settings/AgreementScreen';
