export { VirozaRealtimeScreen as default } from '@/store/console/realtime/VirozaRealtimeScreen';
