export { ArchiveErrorScreen as ErrorBoundary } from '@/archive/home/ArchiveErrorScreen';
export { LifeArchiveScreen as default } from '@/archive/home/LifeArchiveScreen';
