import { EMOTIONS, SMELL_SOURCES } from '@/inquiry/listening/examinationWords';
import type { OwnEnglish } from '../languages/ownTexts';
import { SYNDROMES_IN_ENGLISH, WORDS_IN_ENGLISH } from './examinations';

/** All others stand within a sentence. */
const FIRST: readonly string[] = [...EMOTIONS, ...SMELL_SOURCES];

const WORDS = Object.fromEntries(
  Object.entries(WORDS_IN_ENGLISH).map(([word, english]) => [
    word,
    FIRST.includes(word) ? english : english?.toLowerCase(),
  ]),
);

/** Evidence and advice, as the readings of voice and odour say it in Chinese. */
export const LISTENING_IN_ENGLISH: OwnEnglish = {
  ...SYNDROMES_IN_ENGLISH,
  ...WORDS,

  '当下心情平静，声气没有被情绪牵动': 'You were calm, and no emotion moved the voice',
  '这次没有录音，依据的是自述的状态': 'Nothing was recorded: this goes by what you said of yourself',
  '录音里没有听到说话声，依据的是自述的状态':
    'No voice was heard in the recording: this goes by what you said of yourself',

  说话前先呼一口长气: 'Breathe out slowly before you speak',
  '每天伸展两胁 8 次': 'Stretch both sides eight times a day',
  十一点前睡: 'Sleep before eleven',
  '午间闭目 15 分钟': 'Close your eyes for 15 minutes at noon',
  下午两点后不喝浓茶和咖啡: 'No strong tea or coffee after two',
  '睡前按揉神门 1 分钟': 'Press the point Shenmen for a minute before bed',
  '三餐定时，吃热的': 'Eat warm meals at regular hours',
  '饭后慢走 15 分钟': 'Walk slowly for 15 minutes after meals',
  话说多了就喝两口温水: 'After much talking, drink some warm water',
  '清晨深呼吸 10 次': 'Take ten deep breaths in the morning',
  '少说半小时话，多喝温水': 'Speak half an hour less and drink warm water',
  屋里湿度保持五成: 'Keep the air at home half humid',
  今晚早睡一小时: 'Go to bed an hour earlier tonight',
  '温水泡脚 12 分钟': 'Soak your feet in warm water for 12 minutes',
  '护住后腰，别受凉': 'Keep your lower back warm',
  '歇着也喘，马上打 120；一动就喘，今天去医院；痰里带血，或咳嗽、嘶哑超过两周，这两天去看':
    'If you are short of breath at rest, call an ambulance at once; if any movement leaves you breathless, go to a hospital today; with blood in the phlegm, or a cough or hoarseness of over two weeks, see a doctor within days',
  '气味持续两周不退，或伴有发热、疼痛、出血，请去医院看':
    'See a doctor if the odor lasts two weeks, or comes with fever, pain or bleeding',

  '这几天少吃甜食和奶油，陈皮泡水喝': 'Few sweets and little cream these days; drink tangerine peel tea',
  '多喝温水，少吃煎炸，屋里勤通风': 'Drink warm water, eat little fried food, and air the rooms often',
  '晚饭吃清淡些；躺平就喘、要垫高才能睡，今天就去医院':
    'Have a light dinner; if you are short of breath lying flat and can only sleep propped up, go to a hospital today',

  '臊入肝，多因湿热郁在肝胆': 'A rank odor belongs to the liver, mostly from damp heat',
  '焦入心，多因心火偏亢、熬夜上火': 'A scorched odor belongs to the heart, mostly from late nights',
  '香甜入脾，多因吃得厚腻，脾胃生热': 'A sweet odor belongs to the spleen, mostly from rich food',
  '腥入肺，多因肺里有痰、有热': 'A fishy odor belongs to the lungs, mostly from phlegm and heat',
  '腐入肾，下焦不清，饮食积滞也会带出腐气':
    'A rotten odor belongs to the kidneys; food that stays too long brings it too',
  '少喝酒，少吃羊肉和煎炸': 'Little alcohol, mutton and fried food',
  '冬瓜薏米煮水，一天一碗': 'A bowl of winter melon and Job’s tears water a day',
  十一点前放下手机: 'Put the phone away before eleven',
  甜食和夜宵先停一周: 'No sweets and late snacks for a week',
  '呼气有烂苹果味，或口渴、尿多、消瘦，今天就测血糖；有糖尿病，或又吐又喘、没精神，现在就去急诊':
    'Have your blood glucose tested today if your breath smells of rotten apples, or if you are very thirsty, urinate a lot or lose weight; with diabetes, or if you vomit, breathe hard or feel drained, go to an emergency department now',
  '梨和白萝卜同煮，连汤吃': 'Cook pear with white radish, and drink the broth',
  '远离二手烟，清晨开窗': 'Keep away from smoke, and open the windows in the morning',
  '晚饭吃七分饱，餐后走 15 分钟': 'Stop before you’re full at dinner, then walk for 15 minutes',
  '早晚刷牙并清洁舌面，半年洗一次牙':
    'Clean teeth and tongue twice a day, and see the dentist every half year',

  '新起不久，多属实证，容易调回来': 'It is new, and easily put right',
  '一直都在，虚实夹杂，要调一段时间': 'It is always there, and will take some time',
  '时有时无，多与当天的饮食和睡眠有关': 'It comes and goes, mostly with meals and sleep',
  '日子已久，正气偏虚，先扶正再清理': 'It has been there for long: build up strength first',

  '当下{mood}，情志先动{organ}': '{mood}: this moves the {organ} first',
  '自述{signs}': 'You told of: {signs}',
  '同时有{signs}': 'Along with it: {signs}',
  '语速每分钟约 {rate} 字，偏快': 'About {rate} characters a minute: fast',
  '语速每分钟约 {rate} 字，偏慢': 'About {rate} characters a minute: slow',
  '语速每分钟约 {rate} 字，适中': 'About {rate} characters a minute: an even pace',
  '说话 {seconds} 秒，这支麦克风没有给出音量': '{seconds} seconds of speech; this microphone gave no volume',
  '说话 {seconds} 秒，声音响亮（平均 {average} 分贝，最响 {peak} 分贝）':
    '{seconds} seconds of speech, loud ({average} dB on average, {peak} dB at most)',
  '说话 {seconds} 秒，声音偏轻（平均 {average} 分贝，最响 {peak} 分贝）':
    '{seconds} seconds of speech, faint ({average} dB on average, {peak} dB at most)',
  '说话 {seconds} 秒，声音适中（平均 {average} 分贝，最响 {peak} 分贝）':
    '{seconds} seconds of speech, of even volume ({average} dB on average, {peak} dB at most)',
  '{source}带{odour}气，{strength}': '{source}: {odour}, {strength}',
  浓烈刺鼻: 'strong',
  可清楚闻到: 'clear',
  若有若无: 'faint',
};
