export { RegionCustomScreen as default } from '@/profile/region/RegionCustomScreen';
