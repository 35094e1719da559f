export { NotFoundScreen as default } from '@/core/start/NotFoundScreen';
