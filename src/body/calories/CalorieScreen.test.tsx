/*
 * Drives the calorie screen through its buttons and fields against canned server replies, and
 * checks what is sent. The first test follows an intake through a refusal and a second try; the
 * second changes the activity level and looks at the goal that is stored.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { refusal, renderScreen, type Replies } from 'tests/renderScreen';

import { todayStr } from '@/almanac/calendarDays';

import type { CalorieSummary } from './calories';
import { CalorieScreen } from './CalorieScreen';

/**
 * The figures agree with each other: 1400 at rest plus 500 for activity and 0 for sport make the
 * 1900 burned, and with nothing eaten the whole ceiling of 1900 remains.
 */
const DAY: CalorieSummary = {
  profileReady: true,
  targetKcal: 1900,
  intakeKcal: 0,
  burned: 1900,
  remaining: 1900,
  bmr: 1400,
  activityKcal: 500,
  exerciseKcal: 0,
  activityLevel: 1.375,
  gender: '女',
  age: 36,
  heightCm: 165,
  weightKg: 56,
  protein: 0,
  fat: 0,
  carb: 0,
  items: [],
};

test('what was eaten is kept with its commas read rightly, and nothing typed is lost by a refusal', async () => {
  // Kept in a variable because the reply for saving is swapped halfway through the test.
  const replies: Replies = {
    'GET /calorie/summary': DAY,
    'POST /calorie/intakes': refusal(503, '服务暂时不可用'),
  };
  const { press, asked } = await renderScreen(<CalorieScreen />, { replies });
  await press('记录摄入');
  const type = async (label: string, text: string) =>
    fireEvent.changeText(screen.getByLabelText(label), text);
  // The spaces around the name are there to be cut off, and the commas stand for decimal points.
  await type('食物名称', ' 小米粥一碗 ');
  await type('热量（千卡）', '310,6');
  await type('脂肪 g', '12,5');
  await press('保存');
  await press('好的');
  // After the refusal the sheet still holds the entry, with the comma already turned into a point.
  expect(screen.getByLabelText('脂肪 g')).toHaveProp('value', '12.5');

  replies['POST /calorie/intakes'] = null;
  await press('保存');
  await screen.findByText('1900');
  // 310,6 is read as 310.6 and rounded to 311, while the fat keeps its decimal. The meal was not
  // chosen and the other two nutrients were left blank, so these values are the sheet's own
  // defaults.
  const intake = {
    date: todayStr(),
    meal: '早餐',
    name: '小米粥一碗',
    kcal: 311,
    protein: 0,
    fat: 12.5,
    carb: 0,
  };
  // The refused request counts as well, so two equal ones prove that the second try sent the same
  // content.
  expect(asked('POST /calorie/intakes')).toEqual([intake, intake]);
});

test('a ceiling that follows the body goes on doing so when only the activity changes', async () => {
  // Doubles as a switch for the summary: once a goal has been sent, the ceiling is answered as
  // 2400.
  let goal: unknown;
  const replies: Replies = {
    'GET /calorie/summary': () => (goal ? { ...DAY, targetKcal: 2400 } : DAY),
    'PUT /calorie/goal': (sent: unknown) => void (goal = sent),
  };
  const { press } = await renderScreen(<CalorieScreen />, { replies });
  await press('上限 1900 千卡');
  await press('高强度');
  await press('保存');
  await screen.findByText('上限 2400 千卡');
  // The null is the point of the test: sending 1900 instead would fix the ceiling at that number.
  expect(goal).toEqual({ targetKcal: null, activityLevel: 1.725 });
});
