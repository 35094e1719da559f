export { HomePersonaScreen as default } from '@/persona/chooser/HomePersonaScreen';
