/*
 * German regex sources that tell a present pregnancy from one that is hoped for, feared, denied or
 * over.
 */
import type { ExpectingWords } from '../expecting/expectingWords';

/**
 * The fields overlap: "ich möchte schwanger werden" matches expects through "schwanger" and notYet
 * too, so expects alone proves nothing. notYet allows up to three words before "schwanger".
 */
export const GERMAN_EXPECTING: ExpectingWords = {
  writing: 'german',
  expects:
    'schwanger|bin (in der|ende der|anfang der)? ?\\d+\\.? (ssw|woche\\b)|(erwart|bekomm)[^ ]*( (im [^ ]+|bald|unser[^ ]*|ein[^ ]*|mein[^ ]*|erstes|zweites|drittes))* (kind\\b|baby|zwillinge)|\\d+\\.? ?ssw|in anderen umständen|werdende mutter|(baby|kind) kommt (im|ende|anfang|mitte|bald)|(entbindungs|geburts)termin',
  notYet:
    '(nicht|nie|ob ich|ob sie|möchte|will|wollen|wünsch|versuch|hoff|angst|könnte|vielleicht|als ich|war|früher)[^ ]*( [^ ]+){0,3} schwanger[^ ]*|schwanger (zu )?werden|(keine|letzte[^ ]*|erste[^ ]*|nach|geplante) schwangerschaft|schwangerschafts?(test|abbruch|diabetes|streifen|verhüt)',
  isOver: 'entbunden|nach der (geburt|entbindung)|fehlgeburt|baby ist da|wochenbett',
};
