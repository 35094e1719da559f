import type { OwnEnglish } from '../languages/ownTexts';

/**
 * The heart of what the assistant says, for those who do not read Chinese: there it answers at length. These texts have
 * no Chinese source, so the other languages are written from the English.
 */
export const ANSWERS = {
  expecting: [
    'While you are expecting, ask your midwife or doctor before any medicine, herb, tea or acupressure. Ibuprofen and aspirin are not for self-treatment now. Rest on your left side, drink a little, and eat small meals.',
    'Go to the hospital at once for bleeding, leaking water, regular cramps, fewer movements of the baby, or a headache with blurred vision.',
  ],
  medicine: [
    'One painkiller at a time, at the dose on the leaflet, and never two products with the same ingredient: cold remedies often contain it already.',
    '- **With food**: ibuprofen is hard on an empty stomach.\n- **No alcohol** with painkillers, sleeping pills or antibiotics.\n- **Long-term medicine**: never stop it by yourself, even when you feel well.',
    'No ibuprofen or aspirin on your own if you take blood thinners, drink a lot, are pregnant, or have liver, kidney, heart or stomach disease, and never aspirin for a child: ask a doctor or pharmacist first. For a rash, a swollen face or trouble breathing, call emergency services.',
  ],
  child: [
    'With a child, look at three things first: are they alert, breathing easily, and drinking? If all three are fine, rest at home is usually enough for a day.',
    '- **Drink**: small sips, often; a wet diaper or a trip to the toilet every six hours.\n- **Sleep**: the same quiet half hour every evening, with no screen in it.\n- **Medicine**: one kind at a time, by weight, never two for the same thing.',
    'See a doctor today for a baby under three months with a fever, fast breathing, a stiff neck, or a child who is hard to wake.',
  ],
  fever: [
    'Most colds and fevers pass by themselves within a week. Rest, drink a little every hour, and wear one layer less rather than one more.',
    '- **Fever medicine** is for comfort: above 38.5 °C and feeling bad, one kind only.\n- **Honey and warm water** before bed soothes a cough, for anyone over one year old.\n- **Antibiotics** do nothing for a virus.',
    'See a doctor after three days of fever, or at once for trouble breathing, a stiff neck, confusion or chest pain.',
  ],
  sleep: [
    'If you are still awake after half an hour, you are probably tired enough, just still running at full speed. Tonight, do one thing: dim the lights and put the phone out of reach an hour before bed.',
    '- **Get up at the same time**, whatever the night was like.\n- **No coffee after two** in the afternoon.\n- **Breathe in for four, out for six**, ten times, lying down.',
    'If it happens three nights a week for a month, or you nod off while driving, please see a sleep clinic.',
  ],
  stomach: [
    'Give your stomach a rest for a few hours: small sips of water or rehydration salts, then rice, toast or a banana. Most upset stomachs settle within two days.',
    '- **Loose or sick**: no milk, fat or raw food for three days, and drink a little after every visit to the toilet.\n- **Constipated**: a glass of water on waking, vegetables and a few prunes every day, and a walk after meals.\n- **Bloated or burning**: smaller meals, nothing in the three hours before bed, and less coffee, alcohol and fried food.',
    'See a doctor today for blood or black stools, a hard belly, pain that moves to the lower right, a high fever, or when you cannot keep water down.',
  ],
  food: [
    'Keep it simple: something warm, something with protein, and vegetables at every meal, with a little room left at the end. Finish dinner three hours before bed.',
    '- **Half the plate vegetables**, a quarter protein, a quarter grains.\n- **Vegetables first**, rice or bread last.\n- **Walk for fifteen minutes** after eating.',
    'See a doctor for blood, black stools, weight loss without trying, or pain that wakes you at night.',
  ],
  mood: [
    'Before thinking it through, let the body know that it is safe: feet on the floor, and breathe out twice as long as you breathe in, for one minute.',
    '- **Write it down** in two lists: what I can do, and what is not mine to carry.\n- **Ten minutes of daylight** before noon.\n- **One message** to someone you trust.',
    'If it has lasted for two weeks, or life begins to feel pointless, please talk to a doctor. You do not have to carry this alone.',
  ],
  movement: [
    'Thirty minutes of brisk walking a day is already very good: fast enough to talk, too fast to sing. If that is too much, begin with ten.',
    '- **Tie it to a habit**: after lunch, off you go.\n- **Stand up every fifty minutes** for two.\n- **Never skip two days in a row.**',
    'Stop and get help at once for tightness in the chest, a numb arm or darkening vision.',
  ],
  body: [
    'First note three things: when it started, what makes it worse, and what comes with it. Warmth, rest and water help most everyday aches within a few days; keep moving gently rather than lying still.',
    '- **Warm it for fifteen minutes**, unless it is freshly sprained: then cool it.\n- **Sleep an hour more** for the next three nights.\n- **Painkillers**: one kind, with food, and not for longer than three days.',
    'See a doctor if it gets worse, comes with a fever, numbness or weight loss, or is not better in two weeks.',
  ],
  memory: [
    'Forgetting names and keys is common with age, poor sleep or worry. Keep fixed places for things, a notebook and a regular day. Good sleep, walking, company and a hearing aid where it is needed help memory most.',
    'See a doctor within weeks if it gets worse, or if somebody gets lost on known ways or can no longer manage money or medicine. For sudden confusion, go to the emergency room now.',
  ],
  allergy: [
    'Stay away from what sets it off: keep windows closed while pollen flies, rinse the nose with salt water, and shower and change clothes in the evening. Ask a pharmacist for an antihistamine that does not make you sleepy.',
    'See a doctor if you wheeze or it lasts for weeks. For a swollen face or throat or trouble breathing, call emergency services at once.',
  ],
  constipation: [
    'Drink a glass of water on waking, eat vegetables, oats or a few prunes every day, and walk after meals. Sit on the toilet at the same time each day, with your feet on a stool, and do not put it off.',
    'See a doctor if it lasts for two weeks, and today for blood, vomiting, a hard swollen belly or strong pain.',
  ],
  childFever: [
    'Look at the child more than at the number: one who drinks, plays a little and is easy to wake may rest at home, in light clothes and with small sips often. Fever medicine is for feeling bad: one kind, by weight, and never aspirin.',
    'Under three months any fever goes to the hospital at once. See a doctor today if it lasts for three days, or for no drinking, no urine for eight hours or a rash; call emergency services for a seizure, a stiff neck, hard breathing or a child who is hard to wake.',
  ],
  oldSleep: [
    'Older people sleep more lightly and wake earlier, and six to seven hours are often enough. Daylight and a walk in the morning help, a nap of twenty minutes at most, less to drink in the evening, and a light on the way to the toilet.',
    'No sleeping pills without a doctor: they cause falls. See one for loud snoring with pauses, restless legs, a low mood, or getting up more than twice a night to pass water.',
  ],
  thinner: [
    'With a blood thinner, ask your doctor or pharmacist before you take anything else, and never stop it by yourself. Goji berries, ginkgo, danshen, dong quai and painkillers such as ibuprofen can make you bleed; St John’s wort makes it work less.',
    'For black stools, bleeding that does not stop or a blow to the head, go to the emergency room now.',
  ],
  app: [
    'For the app itself, open True Self: your orders, devices and points are there. Account, language, text size, privacy and customer service are in Settings, at the top right of the same page.',
  ],
  greeting: [
    'Hello, I am here. Is anything bothering you today, or is there something you would like to ask?',
  ],
  thanks: ['You are welcome. Start with the easiest part, and tell me in a few days how you feel.'],
  self: [
    'I am the health assistant of this app: not a doctor, and not a large model on this machine. I answer from texts that people have written, and I tell you when something needs a doctor.',
  ],
  other: [
    'I have no good answer to that yet. Ask me about sleep, food, mood, exercise, children or everyday aches, in a few words: “I can’t sleep”, “my back hurts”.',
  ],
} as const satisfies Readonly<Record<string, readonly string[]>>;

export const SEASON_ANSWERS = {
  spring:
    'Spring makes people sleepy: the body is changing gear. Get up a little earlier, walk for twenty minutes among trees, and keep your legs warm for two weeks more.',
  summer:
    'In summer look after water and sleep: drink before you are thirsty, stay out of the midday sun, and rest for twenty minutes after lunch.',
  autumn:
    'Autumn air is dry. Keep showers short, put on cream within three minutes, and have soup or a steamed pear in the afternoon.',
  winter:
    'In winter go to bed half an hour earlier, keep your back, belly and feet warm, and get twenty minutes of daylight before noon. Feeling sleepy now is mostly a lack of light.',
} as const;

export const HOUR_ANSWERS = {
  morning:
    'Begin with a glass of warm water and a warm breakfast, sitting down. Do what needs a clear head before eleven.',
  noon: 'Lunch first, then ten minutes on your feet, then a nap of twenty minutes at most. Longer naps make you heavy.',
  afternoon:
    'Drink a glass of water, stretch your back, and have dinner early and light. Leave the hard work for tomorrow morning.',
  night:
    'This is the time to wind down: dim the lights, put the phone away, and breathe out slowly. Sleep comes by itself.',
} as const;

/** By the lowest of the three. */
export const STATE_ANSWERS = {
  jing: 'Your Life Index is {value} today: essence {jing}, Qi {qi}, spirit {shen}. Essence is the lowest of the three, so look after that first: go to bed half an hour earlier for a week.',
  qi: 'Your Life Index is {value} today: essence {jing}, Qi {qi}, spirit {shen}. Qi is the lowest of the three, so look after that first: eat three warm meals at fixed times, and walk for twenty minutes.',
  shen: 'Your Life Index is {value} today: essence {jing}, Qi {qi}, spirit {shen}. Spirit is the lowest of the three, so look after that first: put screens away an hour before bed.',
} as const;

export const NOT_MEASURED =
  'I do not know yet how you are doing. Take five minutes for the AI inquiry: a look at your tongue and face and a few questions, and I can tell you more.';

export const PLACE_ANSWER =
  'No place is good or bad for you in itself. Where it is dry, drink more and use cream; where it is damp, air the rooms and change wet clothes; where it is cold, keep your back and feet warm. Your habits do the rest.';

export const DISH_ANSWER =
  'Try millet and yam porridge: 50 g of each, simmered for forty minutes, a small bowl in the morning. Twice a week is enough.';

export const REMINDER_ANSWER =
  'Your phone can remind you: open Skills in True Self and say “Remind me to take my pills every day at 8 am”. It rings every day only; what you take less often belongs in your phone’s calendar.';

export const MISSED_ANSWER =
  'If you may have taken it already, do not take it again. If you surely missed it, take it as soon as you remember; when the next dose is near, skip it, and never take a double one. For insulin, blood thinners, epilepsy medicine or the contraceptive pill, ask a pharmacist or doctor today.';

export const BLEND_ANSWER =
  'Use this one today: {chosen}\n\nStop if it makes you dizzy or your chest feels tight, and never run a diffuser where a cat lives.';

export const MUSIC_ANSWER =
  'Listen to this today: {chosen}\n\nTwenty minutes at a time, turned down low: after lunch or an hour before bed is best.';

export const MUSIC_COMES =
  'Music is on its way. Dim the lights and breathe out slowly along with it. There is nothing else you have to do.';

export const PRESSING =
  'Press until it aches pleasantly. Look for the tenderest spot nearby; it need not be exact. Not on broken skin, with a fever or right after a meal.';

const TEXTS: readonly string[] = [
  ...Object.values(ANSWERS).flat(),
  ...Object.values({ ...SEASON_ANSWERS, ...HOUR_ANSWERS, ...STATE_ANSWERS }),
  ...[
    NOT_MEASURED,
    PLACE_ANSWER,
    DISH_ANSWER,
    REMINDER_ANSWER,
    MISSED_ANSWER,
    BLEND_ANSWER,
    MUSIC_ANSWER,
    MUSIC_COMES,
    PRESSING,
  ],
];

export const ANSWERS_IN_ENGLISH: OwnEnglish = {
  ...Object.fromEntries(TEXTS.map((text) => [text, text])),
  '（附上的 {photos} 张照片，本机服务看不了内容。）':
    '(Photos attached: {photos}. The assistant cannot view them.)',
};
