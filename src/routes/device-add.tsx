export { DeviceAddScreen as default } from '@/devices/add/DeviceAddScreen';
