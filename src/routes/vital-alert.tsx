export { VitalAlertScreen as default } from '@/ring/alerts/settings/VitalAlertScreen';
