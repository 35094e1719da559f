export { SafetyAccountScreen as default } from '@/safety/account/SafetyAccountScreen';
