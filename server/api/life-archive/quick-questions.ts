import { SEASON_QUESTIONS } from '../../assistant/topics/seasonQuestions';
import type { Area } from '../../core/area';

export default {
  /** Two a day, so that the app's own questions for the hour show beside them. */
  'GET /'() {
    const today = new Date();
    // December begins the winter.
    const questions = SEASON_QUESTIONS[Math.floor(((today.getMonth() + 1) % 12) / 3)];
    return [
      questions[today.getDate() % questions.length],
      { text: '测一测我的五行气质？', route: '/five-elements-temperament' },
    ];
  },
} satisfies Area;
