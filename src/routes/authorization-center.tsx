export { AuthorizationCenterScreen as default } from '@/authorization/centre/AuthorizationCenterScreen';
