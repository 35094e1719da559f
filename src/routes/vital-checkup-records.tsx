export { VitalCheckupRecordsScreen as default } from '@/checkup/records/VitalCheckupRecordsScreen';
