export { MarksScreen as default } from '@/cultivation/marks/MarksScreen';
