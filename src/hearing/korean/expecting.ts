/*
 * Supplies Korean pattern sources for pregnancy, present, doubted or over.
 */
import type { ExpectingWords } from '../expecting/expectingWords';

/**
 * '임신 준비' matches both expects and notYet.
 */
export const KOREAN_EXPECTING: ExpectingWords = {
  writing: 'spaced',
  expects:
    '임신|임산부|임부(?=[ 입예이]|$)|산모(?!가 된)|만삭|뱃속 ?(의 )?아(기|이)|태아|태동|입덧|출산 ?예정|출산을 ?앞',
  notYet:
    '임신(을|이|은|도)? ?(준비|계획|시도|하고 ?싶|했으면|아니|아닙|하지 ?않|안 ?(했|됐|돼)|했을 ?때|했나|인가|일까|인지|가능|테스트|확인|전|을? ?원|이? ?잘|이? ?(걱정|무서))[^ ]*|(첫|지난|예전) ?임신|피임',
  isOver: '출산 ?(했|후|한)|산후|낳았|유산(했|했어|됐|을 했)',
};
