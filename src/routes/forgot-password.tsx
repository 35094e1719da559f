export { ForgotPasswordRoute as default } from '@/account/recovery/ForgotPasswordScreen';
