/*
 * Supplies Portuguese patterns for telling a current pregnancy from one that is denied, hoped for,
 * past or already ended.
 */
import type { ExpectingWords } from '../expecting/expectingWords';

/**
 * Expects is broad and overlaps notYet, so a match on it alone does not establish a pregnancy:
 * 'não estou grávida' matches both, the second because up to two words may stand between 'não' and
 * 'grávida'. 'Teste de gravidez' also matches both. Those words are counted with [^ ]+ rather than
 * \w+, so an accented word still counts as one.
 */
export const PORTUGUESE_EXPECTING: ExpectingWords = {
  writing: 'spaced',
  expects:
    'grávidas?\\b|gravidez|estou de \\d+ (semanas|meses)|gestante|(à|a) espera de (um |uma )?(bebé|bebê|filh|gémeos|gêmeos)|(esperando|espero|esperamos) (um|uma) (bebé|bebê|filh)|(bebé|bebê) (nasce|vai nascer) (em|no|na)|data (prevista|provável) do parto',
  notYet:
    '(não|se|ficar|estar|talvez|nunca|quando estava|estive|estava)( [^ ]+){0,2} grávida|(teste|primeira|última|após a|depois da|evitar a|sem|planear uma|planejar uma) (de )?gravidez',
  isOver: 'dei à luz|depois do parto|pós-?parto|aborto|já nasceu',
};
