export { SafetyDeviceScreen as default } from '@/safety/devices/SafetyDeviceScreen';
