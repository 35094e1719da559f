export { VoiceCallScreen as default } from '@/chat/call/VoiceCallScreen';
