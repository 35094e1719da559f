export { FubaoDetailScreen as default } from '@/points/ledger/FubaoDetailScreen';
