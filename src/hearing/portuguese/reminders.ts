/*
 * Supplies the Portuguese pattern sources from which remindersAbroad builds its listener for clock
 * hours, halves of the day and daily repetition.
 */
import type { ReminderWords } from '../reminders/reminderWords';

/**
 * Groups in before, unit, early and late must not capture, because withOwnClocks reads figure and
 * minutes by position. The unit may be empty, so "às" has to mark the hour: "às 8h30 da noite"
 * yields 8, 30 and a late part, hence 20:30. notDaily can hold "dias?" since isDailyAbroad strips
 * the daily phrase first.
 */
export const PORTUGUESE_REMINDERS: ReminderWords = {
  writing: 'spaced',
  before: '[àá]s ',
  unit: '(?:h(?:oras?)?)?(?!\\p{L})',
  half: 'e meia',
  early: 'da manhã|(?:de|cada|todas as) manhãs?|meio-dia',
  late: 'da (?:noite|tarde)|(?:à|cada|todas as) (?:noites?|tardes?)',
  daily:
    'todos os dias(?! de (?!\\p{L}+[aei]r(?!\\p{L})))|todas as (?:manhãs|tardes|noites)|cada (?:dia(?! de )|manhã|tarde|noite)|diariamente',
  notDaily:
    'semana|(?<!\\p{L})m[eê]s(?:es)?(?!\\p{L})|ano|segunda|terça|quarta|quinta|sexta|sábado|domingo|exceto|excepto|salvo|menos|sem |(?<!\\p{L})não|durante|até(?!\\p{L})|pausa|sim,? dia|alternad|quando|(?<!\\p{L})se |só |apenas|hoje|amanhã|ímpar|pares|descans|dias?|em caso|necessári|[úu]te?is|fim de' +
    '|quinzena|ocasiona|mensal|intercal|enquanto|dor(?:es)?(?!\\p{L})|doer|dói|febre|vez(?:es)?(?!\\p{L})|férias|feriado|fds|fim|sim(?!\\p{L})|somente|unicamente|termin|acab|caixa|(?:seg|ter|qua|qui|sex|sáb|dom)(?!\\p{L})' +
    '|conforme|caso|contra|primeiro|(?:duas|três|quatro|cinco|seis|sete|dez) (?:manhãs|tardes|noites)',
  wish: 'lembr(?:e|a|ar)[ -]me|me lembr',
  asks: '(?:por favor,? )?lembr\\p{L}*(?:-me| me)?(?: por favor)?(?: de| para| que)?|de (?=\\p{L}+[aei]r(?!\\p{L}))',
};
