import type { WishWords } from '../wishes/wishWords';

export const SPANISH_WISHES: WishWords = {
  writing: 'spaced',
  makes:
    'haz|haga|hacer|haces\\b|crea|genera|prepar|diseñ|elabor|organiza|planifi[cq]|planea|dame|deme|propon|arma(me)?\\b|ajust|adapt|cambi|modific',
  wants: '(quiero|quisiera|necesito|me gustaría|busco)( tener)? (una?|otro|otra)\\b|ayud',
  plan: 'plan(es)?\\b|programa|rutina|horario|calendario|tiempo libre',
  wonders:
    '^¿?(qué (es|son|significa|hace|dice)|por qué|cuándo|cuál|es (el|un|mi))|mi plan (es|era)\\b|cómo (hago|hacer|puedo hacer|se |funciona)|(borr|elimin|cancel|explic|muestr|muéstr|entend|quit)[^ ]*( el| mi| un| este)? plan',
  elsewhere:
    'viaj|vacaciones|negocio|financ|ahorro|presupuesto|jubilaci|boda|de estudio|estudiar|exámen|examen|de clase|marketing|móvil|teléfono|ciudad|evacuaci|proyecto|itinerario|cumplean|tele\\b|televis|ordenador',
  treatment:
    '(plan|programa|calendario|esquema)( \\w+)? de (tratamiento|quimio|radio|medicación|medicamentos|diálisis|vacuna|fecundación|cirugía|operación)|(plan|programa) (terapéutico|quirúrgico)|(médic[oa]|doctora?|hospital|clínica) (me|le|nos|ha|cambió)',
  units: ['día', 'semana', 'mes'],
  lengths: {
    3: 'tres días',
    5: 'cinco días',
    7: 'una semana|siete días|semanal',
    10: 'diez días',
    14: 'dos semanas|quince días|quincena',
    21: 'tres semanas',
    30: 'un mes|mensual',
    60: 'dos meses',
    90: 'tres meses',
  },
  matters: {
    sleep: 'duerm|dorm|sueño|insomn|descansar (mejor|bien)',
    food: 'digesti|digerir|estómago|barriga|tripa|intestin|estreñ|aliment|dieta|comer (mejor|sano|bien)|comidas?\\b|nutrici|hinchaz|gases',
    mood: 'estrés|ansiedad|ansios|ánimo|humor\\b|calma|nervios|relaj|triste|emocion|preocupa|agobi',
    movement:
      'ejercicio|deporte|moverme|movimiento|entren|en forma|gimnas|yoga|caminar|correr|estira|múscul|fuerza',
  },
  gentler:
    '(?<!demasiado |muy |muito )(suave|fácil|ligero|sencill|tranquil)|menos|(demasiado|muy) (difícil|duro|intens|pesad|cansad|largo)|despacio|demasiad[oa]s?$',
  harder:
    'más (difícil|intens|fuerte|exigente|duro|largo|ejercicio|cosas)|(demasiado|muy) (fácil|suave|ligero|poco|corto)|no basta|aument',
};
