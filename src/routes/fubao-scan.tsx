export { FubaoScanScreen as default } from '@/points/scan/FubaoScanScreen';
