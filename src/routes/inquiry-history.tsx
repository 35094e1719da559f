export { InquiryHistoryScreen as default } from '@/temperament/history/InquiryHistoryScreen';
