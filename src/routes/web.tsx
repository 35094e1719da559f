export { WebScreen as default } from '@/profile/activity/WebScreen';
