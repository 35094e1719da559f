export { DeviceBindScreen as default } from '@/devices/binding/DeviceBindScreen';
