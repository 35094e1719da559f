export { ZodererScreen as default } from '@/social/square/ZodererScreen';
