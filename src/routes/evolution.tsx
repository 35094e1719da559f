export { EvolutionScreen as default } from '@/temperament/evolution/EvolutionScreen';
