import type { ReminderWords } from '../reminders/reminderWords';

export const SPANISH_REMINDERS: ReminderWords = {
  before: 'a las? ',
  unit: '(?:h(?:oras?)?)?(?!\\p{L})',
  half: 'y media',
  early: 'de la mañana|(?:por la|cada|todas las) mañanas?|mediodía',
  late: 'de la (?:noche|tarde)|(?:por la|cada|todas las) (?:noches?|tardes?)',
  daily:
    'todos los días|todas las (?:mañanas|tardes|noches)|cada (?:día|mañana|tarde|noche)|diariamente|a diario',
  notDaily:
    'semana|(?<!\\p{L})mes(?:es)?(?!\\p{L})|año|lunes|martes|miércoles|jueves|viernes|sábado|domingo|excepto|salvo|menos|sin |(?<!\\p{L})no |durante|hasta|pausa|sí y otro|alterno|cuando|(?<!\\p{L})si |s[oó]lo|hoy|impar|descans|días?|en caso|necesari|laborable|hábil|fin de',
  asks: 'recu[eé]rd\\p{L}*(?: por favor)?(?: que)?|av[ií]s\\p{L}*me',
};
