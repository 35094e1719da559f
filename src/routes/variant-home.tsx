export { VariantHome as default } from '@/store/console/VariantHome';
