import { screen } from '@testing-library/react-native';

import { refusal, renderScreen } from '../../../tests/renderScreen';

import { CalorieCard, MenstrualCard } from './ownCards';

test('nobody is told that they have noted nothing while that is not known', async () => {
  const replies = {
    'GET /calorie/summary': refusal(500, ''),
    'GET /menstrual/prediction': refusal(500, ''),
  };
  await renderScreen(
    <>
      <CalorieCard />
      <MenstrualCard />
    </>,
    { replies },
  );
  expect(await screen.findAllByText('加载失败，请稍后重试')).toHaveLength(2);
});
