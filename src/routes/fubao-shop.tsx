export { FubaoShopScreen as default } from '@/points/gifts/FubaoShopScreen';
