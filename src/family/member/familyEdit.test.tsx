import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { refusal, renderScreen } from '../../../tests/renderScreen';
import { FamilyEditScreen } from './FamilyEditScreen';

test('only what was changed of a relative is written, and what could not be loaded is not "none"', async () => {
  const replies = {
    'GET /life-archive/health-records/past': refusal(503, '服务暂不可用'),
    'GET /life-archive/health-records/personal': { payload: { hasSmoking: true, smokingYears: '3-5年' } },
    'GET /life-archive/health-records/family': {},
    'PUT /life-archive/family/m%2F1': refusal(422, '姓名过长'),
  };
  const params = { id: 'm/1', name: '小满', relation: '堂妹', gender: '女', birthPlace: '上海市' };
  const { press, asked } = await renderScreen(<FamilyEditScreen />, { replies, params });
  await screen.findByText('3-5年');
  expect(screen.getAllByText('--')).toHaveLength(4);

  await fireEvent.changeText(screen.getByDisplayValue('小满'), ' 满满 ');
  await press('保存修改');
  await screen.findByText('姓名过长');
  await waitFor(() => expect(asked('PUT /life-archive/family/m%2F1')).toHaveLength(1));
  expect(asked('PUT /life-archive/family/m%2F1')).toEqual([{ name: '满满' }]);
  expect(screen.getByDisplayValue(' 满满 ')).toBeTruthy();
});
