export { BodyManageScreen as default } from '@/body/weight/BodyManageScreen';
