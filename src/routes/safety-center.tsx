export { SafetyCenterScreen as default } from '@/safety/centre/SafetyCenterScreen';
