export { LifeArchiveEmotionScreen as default } from '@/analyses/emotion/LifeArchiveEmotionScreen';
