import type { ExpectingWords } from '../expecting/expectingWords';

export const SPANISH_EXPECTING: ExpectingWords = {
  writing: 'spaced',
  expects:
    'embarazada|embarazo|estoy de \\d+ (semanas|meses)|(espero|esperando|esperamos) (un|una|mi|nuestro|gemelos|a mi) ?([^ ]+ )?(bebe|hijo|hija|nino|nina)?|encinta|gestante|doy a luz en|salgo de cuentas|voy a dar a luz|fecha (probable )?de parto',
  notYet:
    '(no|si|quedar[^ ]*|estar|ojalá|quizás?|nunca|cuando estaba|estuve|estaba)( [^ ]+){0,2} embarazada|(test|prueba|primer|último|anterior|después del?|evitar el|sin|buscando( el| un)?|planear un) (de )?embarazo',
  isOver: 'di a luz|después del parto|posparto|aborto|ya nació|ha nacido',
};
