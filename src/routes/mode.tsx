export { ModeSwitchScreen as default } from '@/settings/display/ModeScreen';
