export { MeridianScreen as default } from '@/analyses/meridian/MeridianScreen';
