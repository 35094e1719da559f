export { SocialPairingScreen as default } from '@/temperament/pairing/SocialPairingScreen';
