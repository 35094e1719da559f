export { VirozaScreen as default } from '@/calls/mirror/screen/VirozaScreen';
