export { SafetyLogScreen as default } from '@/safety/log/SafetyLogScreen';
