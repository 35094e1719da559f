export { RegisterRoute as default } from '@/account/signin/RegisterScreen';
