export { RecordFolderScreen as default } from '@/records/papers/RecordFolderScreen';
