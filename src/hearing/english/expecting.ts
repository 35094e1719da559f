import type { ExpectingWords } from '../expecting/expectingWords';

export const ENGLISH_EXPECTING: ExpectingWords = {
  writing: 'spaced',
  expects:
    "(weeks?|months?) pregnant|([a-z]+'m|[a-z]+'s|am|is) (1[3-9]|[23]\\d|4[0-2]) weeks?(?! old)|(i'm|i am|she's|she is|wife is|while|when|during) (pregnan|expecting)|pregnant (woman|women|wife)|pregnant and|morning sickness|(baby|i'm|i am|she's|she is|wife is) due (in|on|next|this|any)|baby( is)? due|my due date",
  notYet: '(trying|want|hope|plan)[a-z ]* (to|get|be)[a-z ]* pregnant|not pregnant',
  isOver: 'gave birth|had (my|our|her|the) baby|miscarriage',
};
