export { DigitalPersonaScreen as default } from '@/persona/studio/DigitalPersonaScreen';
