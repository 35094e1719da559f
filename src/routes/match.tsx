export { MatchScreen as default } from '@/temperament/match/MatchScreen';
