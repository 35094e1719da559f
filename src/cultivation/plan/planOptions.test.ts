import { planDaysOf, planScheduleFor, planSettingInstruction } from './planOptions';

test('the choices reach the makers of a plan in words and as hours', () => {
  expect(planSettingInstruction('inquiry', 'follow')).toBe(
    '计划依据：主动探询报告（以 AI 探询得出的五行气质结论为依据）；时间安排：沿用我已保存的作息设置',
  );
  expect(planSettingInstruction('solar', 'morning').split('；')).toEqual([
    '计划依据：只按节日 / 节气养生（仅依时令节令编排，不采用个人体质与体征）',
    '时间安排：晨间调养（05:00-09:00，晨起导引、茶饮与吐纳），任务请集中安排在该时段',
    '本次不要引用个人体质或体征实测，只按节日与节气养生要旨编排',
  ]);
  expect(planScheduleFor('daytime')).toEqual({
    freeSlots: ['forenoon', 'afternoon'],
    workStart: '18:00',
    workEnd: '09:00',
  });
  expect(planScheduleFor('follow')).toBeNull();
  expect([planDaysOf('21', 3), planDaysOf('custom', 95), planDaysOf('custom', NaN)]).toEqual([21, 90, 7]);
});
