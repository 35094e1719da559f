export { ZodererNotificationsScreen as default } from '@/social/inbox/ZodererNotificationsScreen';
