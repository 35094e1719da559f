import { learnTexts } from './learnTexts';

await learnTexts();
