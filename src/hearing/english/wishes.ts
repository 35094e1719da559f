import type { WishWords } from '../wishes/wishWords';

export const ENGLISH_WISHES: WishWords = {
  writing: 'spaced',
  makes:
    '(make|create|generate|build|design|draw up|write|prepare|put together|set up|work out|come up with|give|get me|arrange|organi[sz]e|adjust|adapt|change)\\b|(?<=^|please |you |me )plan (me|my|an?|our|the|\\d)',
  wants:
    "(like|want|need|love)( to have| to get)? (an?|some|another|the)\\b|(can|could|may) (i|we) (have|get) |help\\b|i'm looking for",
  plan: '(?<!(i|we|they) )plans?\\b|program(me)?\\b|schedule\\b|routine\\b(?! (check|blood|test|exam))|timetable|regimen|free time',
  wonders:
    '^(what|why|which|who|are|does|did|do (i|we|you))\\b|how (do|can|to|should|would|does)\\b|(my|the) plan (is|was|says)\\b|(explain|understand|cancel|delete|remove|stop|end|show|see|open)( me)?( my| the| this| a)? plan',
  elsewhere:
    'travel|trips?\\b|holiday|vacation|itinerary|flight|business|marketing|budget|financ|saving|retire|pension|insurance|phone|mobile|wedding|party|lesson|exams?\\b|study|school|floor|city|seating|escape|evacuat|project|career|tv\\b|computer|software|birthday',
  treatment:
    '(treatment|chemo\\w*|radiation|radiotherapy|surgery|surgical|medication|medicine|drug|dosing|insulin|dialysis|vaccin\\w*|immuni[sz]ation|ivf|blood pressure|care|therapy)( \\w+)? (plan|schedule|program|regimen)|(plan|schedule|program|regimen) (for|of) (my |the |her |his )?(treatment|chemo|radiation|surgery|dialysis|vaccin|ivf|medication)|(doctor|hospital|clinic|surgeon|oncologist)s? (\\w+ )?(gave|gives|made|makes|changed|adjusted|wrote|set|prepared|created|arranged)',
  units: ['day(?!s? (ago|before))', 'week(?!s? ago)', 'month(?!s? ago)'],
  lengths: {
    3: 'three[ -]days?',
    5: 'five[ -]days?',
    7: '(a|one)[ -]week|seven[ -]days?',
    10: 'ten[ -]days?',
    14: 'two[ -]weeks?|fortnight',
    21: 'three[ -]weeks?',
    30: '(a|one)[ -]month',
    60: 'two[ -]months?',
    90: 'three[ -]months?',
  },
  matters: {
    sleep: 'sleep|slept|asleep|insomni|bedtime|awake',
    food: 'digest|indigest|stomach|tummy|belly|bowels?\\b|my gut|gut health|bloat|constipat|diet|eating|eat (better|well|health|less|more)|nutrition|meals?\\b|food',
    mood: 'stress|mood|anxi|worr(y|ied)|calm|relax|emotion|nervous|depress|burn ?out|feelings?\\b|mental',
    movement:
      'exercis|(get|be|stay|keep|feel) fit\\b|fitness|fitter|work ?outs?\\b|training|stretch|yoga|walking|running|jogging|muscle|strength|stronger|sports?\\b|move more|(?<!five )movement',
  },
  gentler:
    '(?<!too )(gentl|eas(y|ier)|light)|less\\b|fewer|slower|simpler|too (hard|much|many|difficult|tiring|heavy|long)',
  harder: 'harder|more\\b|tougher|stronger|too (easy|light|little|gentle|short)|not enough|intens',
};
