export { FeedbackScreen as default } from '@/account/help/FeedbackScreen';
