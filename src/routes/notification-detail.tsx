export { NotificationDetailScreen as default } from '@/profile/inbox/NotificationDetailScreen';
