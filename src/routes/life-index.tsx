export { LifeIndexPage as default } from '@/reckoning/life-index/LifeIndexPage';
