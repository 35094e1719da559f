export { ScanScreen as default } from '@/scanner/ScanScreen';
