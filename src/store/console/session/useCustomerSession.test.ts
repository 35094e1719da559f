import { act, renderHook } from '@testing-library/react-native';

import { isStaffHere, noteStaff } from '@/store/account/staffPresence';
import { setSession } from '@/store/account/storeLogin';
import { draftCustomer } from '@/store/customers/archive/customer';
import { customersNow, updateCustomerList } from '@/store/customers/archive/customerList';

import type { Guidance } from '../speech/guidance';
import { useCustomerSession } from './useCustomerSession';

jest.mock('@/core/storage/secretKv', () => jest.requireActual('@/core/storage/secretKv.web'));

const camera = { isThere: async () => true, turnOn: async () => true, turnOff() {}, snap: async () => null };

test("a customer's report, which may open at once, finds nothing that was read from the last one", async () => {
  await updateCustomerList(() => ['a', 'b'].map((id) => ({ ...draftCustomer(), id })));
  let heartRate = 62;
  const devices = {
    vitals: null,
    readings: () => ({ pulse: null, ring: null }),
    probePulse: async () => {},
    clear: () => void (heartRate = 0),
  };
  const guidance = { forget() {} } as Guidance;
  const shown: Record<string, number> = {};
  const { result } = await renderHook(() => {
    const session = useCustomerSession({ guidance, camera, devices, onReport() {} });
    if (session.customer) shown[session.customer.id] ??= heartRate;
    return session;
  });
  await act(async () => result.current.select('a'));
  await act(async () => result.current.select('b'));
  expect(shown).toEqual({ a: 62, b: 0 });
});

test('another store finds no word of what the mirror said for the former one', async () => {
  const logIn = (id: string) => act(() => setSession({ session: id, account: { id, storeName: id }, at: 0 }));
  const guidance = { forget: jest.fn() as () => void } as Guidance;
  await logIn('明月堂');
  await renderHook(() => useCustomerSession({ guidance, camera, onReport() {} }));
  await act(() => setSession(null));
  expect(guidance.forget).toHaveBeenCalledTimes(1);
  await logIn('明月堂');
  expect(guidance.forget).toHaveBeenCalledTimes(1);
  await logIn('清风馆');
  expect(guidance.forget).toHaveBeenCalledTimes(2);
});

test('whoever is served is no staff, also where staff were there to begin the visit or during it', async () => {
  const birth = new Date(new Date().getFullYear() - 3, 0, 1).toISOString();
  await updateCustomerList(() => [
    { ...draftCustomer(), id: 'a' },
    { ...draftCustomer(), id: 'child', birth },
  ]);
  const guidance = { forget() {}, say() {}, hush() {}, sayWait: () => new Promise(() => {}) };
  const { result, unmount } = await renderHook(() =>
    useCustomerSession({ guidance: guidance as unknown as Guidance, camera, onReport() {} }),
  );
  for (const customer of customersNow()) {
    noteStaff();
    await act(async () => result.current.select(customer.id));
    expect(isStaffHere()).toBe(true);
    await act(() => result.current.start(customer));
    expect(isStaffHere()).toBe(false);
    await act(async () => result.current.finish());
  }
  await unmount();
});
