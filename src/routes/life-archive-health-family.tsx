export { HealthFamilyScreen as default } from '@/records/history/HealthFamilyScreen';
