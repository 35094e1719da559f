export { HealingMusicScreen as default } from '@/music/HealingMusicScreen';
