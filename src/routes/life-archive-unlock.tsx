export { LifeArchiveUnlockScreen as default } from '@/archive/lock/LifeArchiveUnlockScreen';
