export { ActivityScreen as default } from '@/profile/activity/ActivityScreen';
