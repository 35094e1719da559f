export { LifeArchiveDigitalScreen as default } from '@/analyses/digital/LifeArchiveDigitalScreen';
