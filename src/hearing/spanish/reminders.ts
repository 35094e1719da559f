import type { ReminderWords } from '../reminders/reminderWords';

export const SPANISH_REMINDERS: ReminderWords = {
  writing: 'spaced',
  before: 'a las? ',
  unit: '(?:h(?:oras?)?)?(?!\\p{L})',
  half: 'y media',
  early: 'de la mañana|(?:por la|cada|todas las) mañanas?|mediodía',
  late: 'de la (?:noche|tarde)|(?:por la|cada|todas las) (?:noches?|tardes?)',
  daily:
    'todos los d[ií]as(?! de )|todas las (?:ma[ñn]anas|tardes|noches)|cada (?:d[ií]a(?! de )|ma[ñn]ana|tarde|noche)|diariamente|a diario',
  notDaily:
    'semana|(?<!\\p{L})mes(?:es)?(?!\\p{L})|año|lunes|martes|miércoles|jueves|viernes|sábado|domingo|excepto|salvo|menos|sin |(?<!\\p{L})no |durante|hasta|pausa|sí y otro|alterno|cuando|(?<!\\p{L})si |s[oó]lo|hoy|impar|pares|descans|días?|en caso|necesari|laborable|hábil|fin de' +
    '|quincena|ocasion|por ahora|mensual|altern|intercal|mientras|dolor|duel|fiebre|veces|una vez|de vez|vacaciones|festivo|finde|segunda|tercer|sola|únicamente|termin|acab|caja|regla(?!\\p{L})|(?:lun|mar|mie|jue|vie|sab|dom)(?!\\p{L})' +
    '|según|al sentir|contra|primero|una (?:mañana|tarde|noche)|(?:dos|tres|cuatro|cinco|seis|siete|diez) (?:mañanas|tardes|noches)',
  wish: 'recu[eé]rda(?:me|rme)',
  asks: 'recu[eé]rd\\p{L}*(?: por favor)?(?: que)?|av[ií]s\\p{L}*me',
};
