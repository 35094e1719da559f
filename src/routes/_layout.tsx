export { RootLayout as default, unstable_settings } from '@/start/RootLayout';
