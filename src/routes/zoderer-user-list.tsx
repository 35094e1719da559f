export { ZodererUserListScreen as default } from '@/social/people/ZodererUserListScreen';
