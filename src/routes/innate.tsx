export { InnateScreen as default } from '@/reckoning/innate/InnateScreen';
