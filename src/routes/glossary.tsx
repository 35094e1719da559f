export { GlossaryScreen as default } from '@/account/help/GlossaryScreen';
