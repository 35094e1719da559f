export { HealthPersonalScreen as default } from '@/records/history/HealthPersonalScreen';
