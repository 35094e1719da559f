export { FubaoRankScreen as default } from '@/points/ranking/FubaoRankScreen';
