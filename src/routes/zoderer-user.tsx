export { ZodererUserScreen as default } from '@/social/people/ZodererUserScreen';
