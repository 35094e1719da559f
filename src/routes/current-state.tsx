export { CurrentStateScreen as default } from '@/reckoning/current-state/CurrentStateScreen';
