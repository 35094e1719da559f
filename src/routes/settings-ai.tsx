export { SettingsAiScreen as default } from '@/settings/assistant/AiScreen';
