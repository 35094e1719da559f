import { isZhLang } from '@/i18n/languageGroups';
import { questionsOnKept } from '../../life/keptNow';
import { lifeStateNow } from '../../archive/scores/lifeScores';
import { SEASON_QUESTIONS } from '../../topics/seasonQuestions';
import type { Area } from '../../core/area';
import { languageOf } from '../../core/speaker';

export default {
  /**
   * Two a day, so that the app's own questions for the hour show beside them. Who was never measured, and keeps something
   * all the same, is asked about that first.
   */
  'GET /'(call) {
    const today = new Date();
    // December begins the winter.
    const questions = SEASON_QUESTIONS[Math.floor(((today.getMonth() + 1) % 12) / 3)];
    const { own } = call;
    const isKnown = isZhLang(languageOf(call)) && !lifeStateNow(own);
    return [
      ...(isKnown ? questionsOnKept(own, today) : []),
      questions[today.getDate() % questions.length],
      { text: '测一测我的五行气质？', route: '/five-elements-temperament' },
    ];
  },
} satisfies Area;
