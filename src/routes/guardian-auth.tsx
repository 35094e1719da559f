export { GuardianAuthScreen as default } from '@/authorization/guardian/GuardianAuthScreen';
