export { StoreReportScreen as default } from '@/store/received/StoreReportScreen';
