import { QueryObserver } from '@tanstack/react-query';

import { loadAllAnew, queryClient } from './queryClient';

afterEach(() => queryClient.clear());

test('a first load that began in the former language does not answer for the new one', async () => {
  const answers: ((text: string) => void)[] = [];
  const queryFn = () => new Promise<string>((resolve) => answers.push(resolve));
  const observer = new QueryObserver(queryClient, { queryKey: ['plan'], queryFn });
  const leave = observer.subscribe(() => {});

  loadAllAnew();
  answers[0]('固定起床');
  answers[1]('정해진 기상 시간');
  await new Promise((resolve) => setTimeout(resolve, 10));
  expect(observer.getCurrentResult().data).toBe('정해진 기상 시간');
  leave();
});
