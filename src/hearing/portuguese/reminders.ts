import type { ReminderWords } from '../reminders/reminderWords';

export const PORTUGUESE_REMINDERS: ReminderWords = {
  before: '[àá]s ',
  unit: '(?:h(?:oras?)?)?(?!\\p{L})',
  half: 'e meia',
  early: 'da manhã|(?:de|cada|todas as) manhãs?|meio-dia',
  late: 'da (?:noite|tarde)|(?:à|cada|todas as) (?:noites?|tardes?)',
  daily: 'todos os dias|todas as (?:manhãs|tardes|noites)|cada (?:dia|manhã|tarde|noite)|diariamente',
  notDaily:
    'semana|(?<!\\p{L})m[eê]s(?:es)?(?!\\p{L})|ano|segunda|terça|quarta|quinta|sexta|sábado|domingo|exceto|excepto|salvo|menos|sem |(?<!\\p{L})não|durante|até|pausa|sim,? dia|alternad|quando|(?<!\\p{L})se |só |apenas|hoje|amanhã|ímpar|descans|dias?|em caso|necessári|[úu]te?is|fim de',
  asks: '(?:por favor,? )?lembr\\p{L}*(?:-me| me)?(?: por favor)?(?: de| para| que)?|de (?=\\p{L}+[aei]r(?!\\p{L}))',
};
