export { LifeModelScreen as default } from '@/analyses/model/LifeModelScreen';
