export { WenSmellRecordsScreen as default } from '@/inquiry/records/WenRecordsScreen';
