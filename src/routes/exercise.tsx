export { ExerciseScreen as default } from '@/body/exercise/ExerciseScreen';
