export { RootLayout as default, unstable_settings } from '@/core/start/RootLayout';
