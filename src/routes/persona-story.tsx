export { PersonaStoryScreen as default } from '@/temperament/story/PersonaStoryScreen';
