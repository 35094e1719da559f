export { SafetyPrivacyScreen as default } from '@/safety/privacy/SafetyPrivacyScreen';
