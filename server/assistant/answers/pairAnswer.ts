import { otherPairAdvice, pairAdvice } from '../../advice/medicinePairs';
import type { Draft } from '../../advice/gate';
import { medicinesNamed } from '../../medicines/medicinesNamed';
import { saidOfFood } from '../../medicines/saidOfMedicine';
import type { Answerer } from './answer';

const about = (advice?: string): Draft | undefined =>
  advice
    ? {
        text: `${advice}\n\n## 什么时候该看医生\n已经一起吃了，又头晕、心慌、喘、出血或叫不醒，马上打 120，把药盒带上；没有不舒服，也打电话问一声开药的医生。`,
        isRefusal: true,
      }
    : undefined;

/** Whether two things may be taken together is decided before anything else that a question is about. */
export const pairAnswer: Answerer = ({ text }) => {
  const grapefruit = onGrapefruit(text);
  return grapefruit ? { text: grapefruit, isRefusal: true } : about(pairAdvice(text));
};

/** Of other kinds a row may be silent, and grapefruit no matter of course. */
const NEVER_MIND_IT = /^(?:沙坦|普利|洛尔|利尿药)$/;

/** Of each kind some mind it and some don't: the row of the one that was named decides. */
function onGrapefruit(text: string): string | undefined {
  const [medicine, other] = /柚/.test(text) ? medicinesNamed(text) : [];
  if (!medicine || other || medicine.row.kind === medicine.called) return undefined;
  const minded = saidOfFood(medicine, /柚/);
  if (minded) return minded;
  return NEVER_MIND_IT.test(medicine.row.kind)
    ? `用着${medicine.called}，柚子和西柚可以照常吃，平常的量就好。`
    : undefined;
}

export const otherPairAnswer: Answerer = ({ text }) => about(otherPairAdvice(text));
