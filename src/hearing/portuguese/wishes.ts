/*
 * Holds the Portuguese vocabulary for asking to have a plan made or changed: its length, its
 * matter, and whether it should be easier or harder. Beside these stand patterns for look-alikes,
 * such as questions about a plan, travel or business plans and medical treatment. It is data
 * alone; the matching is left to the importer.
 */
import type { WishWords } from '../wishes/wishWords';

/**
 * Lookarounds keep near neighbours apart. "Faz um plano" counts as making, but "faz duas semanas"
 * tells how long ago something was and is refused. "Leve" alone asks for something gentler, while
 * "muito leve" is barred there and falls under harder. The keys of lengths are days, and a loose
 * phrase goes to the nearest one: "quinze dias" stands under 14.
 */
export const PORTUGUESE_WISHES: WishWords = {
  writing: 'spaced',
  makes:
    'faça|fazer|faz(?! (\\d|uma? (semana|mês)|dois|duas|três|tempo))|crie|cria|criar|gera|gere|gerar|prepar|elabor|organiz|plane[ij]?[ae]|dá-me|dê-me|me dê|monte|monta|propon|ajust|adapt|mude|muda|alter',
  wants: '(quero|queria|gostaria|preciso|procuro)( de)?( ter)? (uma?|outro|outra)\\b|ajud',
  plan: 'planos?\\b|programa|rotina|horário|cronograma|tempo livre',
  wonders:
    '^(o que|que (é|significa)|por ?que|porquê|quando|qual|é (o|um))|meu plano (é|era)\\b|como (faço|fazer|posso fazer|se |funciona)|(apag|elimin|cancel|expli|mostr|entend|remov)[^ ]*( o| meu| um| este)* plano',
  elsewhere:
    'viagem|viagens|viajar|férias|negócio|financ|poupança|orçamento|reforma\\b|aposentadoria|casamento|de estudo|estudar|exame|prova|de aula|marketing|telemóvel|celular|telefone|cidade|evacuação|projeto|carreira|roteiro|aniversário|computador',
  treatment:
    '(plano|programa|calendário|esquema)( \\w+)? de (tratamento|quimio|radio|medicação|medicamentos|diálise|vacina|fertilização|cirurgia|operação)|(plano|programa) (terapêutico|cirúrgico)|(médic[oa]|doutora?|hospital|clínica) (me|deu|mudou|fez|passou|alterou)',
  units: ['dia', 'semana', 'mês|meses'],
  lengths: {
    3: 'três dias',
    5: 'cinco dias',
    7: 'uma semana|sete dias|semanal',
    10: 'dez dias',
    14: 'duas semanas|quinze dias|quinzena',
    21: 'três semanas',
    30: 'um mês|mensal',
    60: 'dois meses',
    90: 'três meses',
  },
  matters: {
    sleep: 'sono\\b|dorm|durm|insón|insôn',
    food: 'digest|digerir|estômago|barriga|intestin|prisão de ventre|aliment|dieta|comer (melhor|bem|saud)|refeiç|nutriç|inchaço|azia',
    mood: 'stress|estress|humor\\b|ansie|ansios|emoç|emocion|calma|nervos|relax|triste|preocupaç',
    movement:
      'exercíci|desporto|esporte|mexer|movimento\\b|treino|treinar|em forma|ginást|ioga|caminha|correr|alonga|múscul|força',
  },
  gentler:
    '(?<!demasiado |muy |muito )(leve|suave|fácil|simples|calmo)|menos|(demasiado|muito) (difíc|pesad|intens|cansativ|puxad|longo)|devagar|demais',
  harder:
    'mais (difíc|intens|forte|exigente|puxad|longo|exercíci|coisas)|(demasiado|muito) (fácil|leve|suave|pouco|curto)|não chega|aument',
};
