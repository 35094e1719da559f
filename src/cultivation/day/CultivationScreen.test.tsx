/*
 * Renders the whole screen against faked replies and follows one check-in from opening the card to
 * the message that it is saved. The replies share the `marks` array: the POST adds to it, and a
 * later GET of the day hands it out again.
 */
import { screen, userEvent } from '@testing-library/react-native';
import { renderScreen } from 'tests/renderScreen';

import { addDays, todayStr } from '@/almanac/calendarDays';

import type { CultivationDay } from '../cultivationDay';

import { CultivationScreen } from './CultivationScreen';

const TEA = { id: 'tea', shichen: '卯时', meridian: '大肠经', taskName: '陈皮温水', taskType: '养生茶饮' };

test('a task of yesterday is checked in under its own day and then shown as done', async () => {
  // A past day, because with today a check-in sent under the current date by mistake would pass
  // unnoticed.
  const yesterday = addDays(todayStr(), -1);
  const marks: CultivationDay['marks'][number][] = [];
  const { asked, press } = await renderScreen(<CultivationScreen />, {
    params: { date: yesterday },
    replies: {
      'GET /cultivation/settings': {},
      'GET /cultivation/month': { days: [] },
      'GET /life-archive/life-index': {},
      'GET /cultivation/daily': (_: unknown, { date }: { date: string }): CultivationDay => ({
        tasks: date === yesterday ? [TEA] : [],
        customTasks: [],
        planTasks: [],
        marks,
        lunar: { jieqi: '', yi: [], ji: [], festivals: [] },
        baseTasksHidden: false,
      }),
      'POST /cultivation/marks': () => {
        // Without this, a reload after saving would bring the task back as not done.
        marks.push({ task_id: TEA.id });
        return {};
      },
    },
  });
  await press('【卯时·大肠经】');
  await press('留印记');
  await userEvent.type(await screen.findByPlaceholderText('记录当下的感受（可留空）'), ' 暖和 ');
  await press('保存印记');
  expect(await screen.findByText('已保存')).toBeOnTheScreen();
  // The note was typed with a blank at either end and must arrive trimmed.
  expect(asked('POST /cultivation/marks')).toEqual([
    { taskId: 'tea', date: yesterday, note: '暖和', imageKeys: [] },
  ]);
});
