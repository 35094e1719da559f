import { renderHook } from '@testing-library/react-native';

import { consultProfilesOf } from './consultProfiles';
import { useConsultChoice } from './useConsultChoice';

let mockProfiles = consultProfilesOf([]);
jest.mock('./useConsultProfiles', () => ({ useConsultProfiles: () => ({ profiles: mockProfiles }) }));

test('a relative is asked about by name even before the family archive is here', async () => {
  const { result, rerender } = await renderHook(() => useConsultChoice('林玉兰'));
  expect(result.current.profile).toBe('林玉兰');

  mockProfiles = consultProfilesOf([{ id: '1', name: '沈川', relation: '配偶' }]);
  await rerender(undefined);
  expect(result.current.profile).toBe('本人');
});
