export { VitalCheckupReportScreen as default } from '@/checkup/report/VitalCheckupReportScreen';
