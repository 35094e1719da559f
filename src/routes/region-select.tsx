export { RegionSelectScreen as default } from '@/profile/region/RegionSelectScreen';
