export { ExerciseSessionScreen as default } from '@/body/exercise/ExerciseSessionScreen';
