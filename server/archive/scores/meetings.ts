import { CONTROLS, GENERATES, type FiveElement } from '@/almanac/fiveElements';

/** How what is around stands to what somebody is. */
export type Meeting = 'alike' | 'feeds' | 'fed' | 'ruled' | 'rules';

export function meetingOf(around: FiveElement, own: FiveElement): Meeting {
  if (around === own) return 'alike';
  if (GENERATES[around] === own) return 'feeds';
  if (GENERATES[own] === around) return 'fed';
  return CONTROLS[own] === around ? 'ruled' : 'rules';
}

export const WITH_SEASON: Record<Meeting, string> = {
  alike: '时令与你的体质同气，精力来得快，也容易过头，凡事留一分。',
  feeds: '时令正在滋养你的体质，这段时间调养最见效。',
  fed: '你的体质在供养时令，气力容易往外走，睡眠要补足。',
  ruled: '你稳得住这个时令，按平常的作息走就很好。',
  rules: '时令对你的体质有些约束，容易疲倦，减一点量，早一点歇。',
};

export const WITH_PLACE: Record<Meeting, string> = {
  alike: '居住地与你的体质同气，住得惯，也要防偏性加重。',
  feeds: '这方水土滋养你的体质，住得越久越踏实。',
  fed: '你在这里容易多付出气力，饮食和睡眠要跟上。',
  ruled: '你适应得了这方水土，保持自己的节奏就好。',
  rules: '这方水土对你的体质有些约束，换季时多留意身体。',
};

/** What does each kind of person good wherever they are. */
export const OWN_CARE: Record<FiveElement, string> = {
  木: '肝气通畅时，情绪和睡眠都会跟着好，记得每天伸展两胁。',
  火: '心气平和时精神最足，午间歇一歇，比晚上多睡更管用。',
  土: '脾胃有力时身上不沉，三餐定时就是最好的补。',
  金: '肺气清润时，皮肤和呼吸都舒服，早晚各喝一杯温水。',
  水: '肾气安稳时腰腿有力，睡前泡脚最合适。',
};

/** What kind of home suits each of them. */
export const HOME_CARE: Record<FiveElement, string> = {
  木: '多到有树有水的地方走走，屋里放一盆绿植，气更舒展。',
  火: '房间通风、光线柔和一些，心里不容易起火。',
  土: '住处保持干爽，常开窗晒被褥，脾胃更轻松。',
  金: '室内加一点湿度，少些灰尘，呼吸会更顺。',
  水: '住处暖和、睡处避风，腰腿少受寒。',
};

export const NO_TYPE = '完成一次 AI 探询，就能看到它们与你体质的关系。';
