export { LoginRoute as default } from '@/account/signin/LoginScreen';
