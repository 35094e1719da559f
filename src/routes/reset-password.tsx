export { ResetPasswordRoute as default } from '@/account/recovery/ResetPasswordScreen';
