export { FubaoScreen as default } from '@/points/home/FubaoScreen';
