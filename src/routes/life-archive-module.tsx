export { LifeArchiveModuleScreen as default } from '@/analyses/modules/LifeArchiveModuleScreen';
