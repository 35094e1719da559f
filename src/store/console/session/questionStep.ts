import type { PendingQuestion, SessionTools } from './inquiryState';

const UNANSWERED = '（客户未作答）';

/** From the one at `index` on. */
type Questions = PendingQuestion & {
  /** The mirror reads each question aloud. */
  isSpoken?: boolean;
};

/** Puts questions to the customer, who answers by a tap. */
export function createQuestionStep({ state, say, hush, live }: SessionTools) {
  let take: (answer: string | null) => void = () => {};

  return {
    async putQuestions({ questions, index, round, isSpoken }: Questions) {
      while (index < questions.length) {
        const question = questions[index];
        state.setState({ pending: { questions, index, round } });
        if (isSpoken) say(question.text);
        const answer = await live(new Promise<string | null>((resolve) => (take = resolve)));
        hush();

        const { answers } = state.getState();
        if (answer === null) {
          state.setState({ answers: answers.slice(0, -1) });
          index -= 1;
        } else {
          state.setState({ answers: [...answers, { q: question.text, a: answer }] });
          index += 1;
          if (answer === UNANSWERED) say('好，这题先过。');
          else say(answer, 'user');
        }
      }
      state.setState({ pending: null });
    },

    answer: (text: string) => take(text),
    skip: () => take(UNANSWERED),
    /** Puts the question before this one again. */
    goBack() {
      const { pending } = state.getState();
      if (pending && pending.index > 0) take(null);
    },
  };
}
