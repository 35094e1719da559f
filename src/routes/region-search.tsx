export { RegionSearchScreen as default } from '@/profile/region/RegionSearchScreen';
