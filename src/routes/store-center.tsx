export { StoreCenterScreen as default } from '@/store/membership/StoreCenterScreen';
