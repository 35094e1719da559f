export { ShareFubaoScreen as default } from '@/social/invite/ShareFubaoScreen';
