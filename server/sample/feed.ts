export { default } from '../tables/sampleFeed';
