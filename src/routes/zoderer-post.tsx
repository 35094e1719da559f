export { ZodererPostScreen as default } from '@/social/post/ZodererPostScreen';
