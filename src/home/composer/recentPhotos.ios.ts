export { albumFileOf as fileOfPhoto, loadNewestPhotos as loadRecentPhotos } from './newestPhotos';
