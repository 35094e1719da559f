export { OccupationSelectScreen as default } from '@/profile/occupation/OccupationSelectScreen';
