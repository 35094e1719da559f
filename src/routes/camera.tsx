export { CameraScreen as default } from '@/chat/camera/CameraScreen';
