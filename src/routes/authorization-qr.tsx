export { AuthorizationQrScreen as default } from '@/authorization/ticket/AuthorizationQrScreen';
