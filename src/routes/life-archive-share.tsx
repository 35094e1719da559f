export { LifeArchiveShareScreen as default } from '@/analyses/share/LifeArchiveShareScreen';
