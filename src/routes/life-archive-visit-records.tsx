export { VisitRecordsScreen as default } from '@/records/papers/VisitRecordsScreen';
