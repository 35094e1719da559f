export { DeviceCenterScreen as default } from '@/devices/centre/DeviceCenterScreen';
