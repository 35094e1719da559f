export { redirectSystemPath } from '@/start/linkedPages';
