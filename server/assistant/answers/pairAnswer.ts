import { otherPairAdvice, pairAdvice } from '../../advice/medicinePairs';
import type { Draft } from '../../advice/gate';
import type { Answerer } from './answer';

const about = (advice?: string): Draft | undefined =>
  advice
    ? {
        text: `${advice}\n\n## 什么时候该看医生\n已经一起吃了，又头晕、心慌、喘、出血或叫不醒，马上打 120，把药盒带上；没有不舒服，也打电话问一声开药的医生。`,
        isRefusal: true,
      }
    : undefined;

/** Whether two things may be taken together is decided before anything else that a question is about. */
export const pairAnswer: Answerer = ({ text }) => about(pairAdvice(text));

export const otherPairAnswer: Answerer = ({ text }) => about(otherPairAdvice(text));
