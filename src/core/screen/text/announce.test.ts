import { AccessibilityInfo } from 'react-native';

import { announce, waitForFocus } from './announce';

test('what comes with a new screen is said once the focus has moved to its title, and all else at once', async () => {
  jest.useFakeTimers();
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
  announce('去急诊', { isUrgent: true });
  // The title may be drawn after it.
  waitForFocus(1000);
  await jest.advanceTimersByTimeAsync(900);
  expect(say).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(say).toHaveBeenCalledWith('去急诊', { priority: 'high' });

  announce('已保存');
  await jest.advanceTimersByTimeAsync(0);
  expect(say).toHaveBeenCalledTimes(2);
});
