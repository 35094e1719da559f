export { HealthPastScreen as default } from '@/records/history/HealthPastScreen';
