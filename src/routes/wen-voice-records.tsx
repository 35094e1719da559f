export { WenVoiceRecordsScreen as default } from '@/inquiry/records/WenRecordsScreen';
