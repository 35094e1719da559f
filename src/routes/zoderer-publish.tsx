export { ZodererPublishScreen as default } from '@/social/publish/ZodererPublishScreen';
