export { EmergencyCardScreen as default } from '@/records/history/EmergencyCardScreen';
