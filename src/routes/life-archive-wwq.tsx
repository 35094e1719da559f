export { WwqDetailScreen as default } from '@/inquiry/dimension/WwqDetailScreen';
