export { BcAuthorizationScreen as default } from '@/authorization/stores/BcAuthorizationScreen';
