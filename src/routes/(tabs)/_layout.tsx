export { TabLayout as default } from '@/core/start/TabLayout';
