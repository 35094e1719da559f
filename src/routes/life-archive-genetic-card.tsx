export { LifeArchiveGeneticCardScreen as default } from '@/family/genetic/LifeArchiveGeneticCardScreen';
