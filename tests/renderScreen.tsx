import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { ExpoRoot, router, Stack, useGlobalSearchParams, usePathname } from 'expo-router';
import { useState, type ReactNode } from 'react';
import { Alert } from 'react-native';

import { API_HOST } from '@/core/config/deployment';
import { buttonsOf, queueAlert } from '@/core/dialogs/alertQueue';
import { PACKED_PARAM, packParams, readParams, type RouteParams } from '@/core/navigation/routeParams';
import { queryClient } from '@/core/requests/queryClient';
import { initSupabase } from '@/core/session/authClient';
import { Provider } from '@/start/Provider';

/** What the service answers, by endpoint: its `data`, a whole `Response`, or what makes one of body and query. */
export type Replies = Record<Endpoint, unknown>;

type Endpoint = `${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`;

/** An answer that refuses. */
export const refusal = (status: number, error: string) => new Refusal(status, error);

class Refusal {
  readonly status: number;
  readonly error: string;

  constructor(status: number, error: string) {
    this.status = status;
    this.error = error;
  }
}

type Options = {
  /** May change while the screen is open. An endpoint that is not here does not exist. */
  replies?: Replies;
  /** What the screen before hands over. */
  params?: RouteParams;
  isGuest?: boolean;
};

const USER = { id: 'user-1', email: 'ann@chenglan.example', user_metadata: { nickname: '安' } };

/**
 * Shows a screen in the app's own frame: session, settings, router, cache and dialogs are the real ones, and only the
 * service's replies are given.
 */
export async function renderScreen(element: ReactNode, { replies = {}, params = {}, isGuest }: Options = {}) {
  if (!isGuest) await signIn();
  const asked = answerWith(replies);
  jest.spyOn(Alert, 'alert').mockImplementation((title, message, buttons) => {
    queueAlert(title ?? '', message ?? undefined, buttonsOf(buttons as Parameters<typeof buttonsOf>[0]));
  });

  let place: { path: string; params: RouteParams } = { path: '/', params };
  function Frame() {
    place = { path: usePathname(), params: readParams(useGlobalSearchParams()) };
    return (
      <Provider>
        <Stack screenOptions={{ headerShown: false }} />
      </Provider>
    );
  }
  let show = (_: ReactNode) => {};
  function Shown() {
    const [shown, setShown] = useState(element);
    show = setShown;
    return shown;
  }
  const routes = { './_layout.tsx': Frame, './index.tsx': Shown, './[...elsewhere].tsx': () => null };
  const query = new URLSearchParams({ [PACKED_PARAM]: packParams(params) });
  await render(<ExpoRoot context={contextOf(routes)} location={`/?${query}`} />);

  // From here on the app goes at its own pace, as on a phone.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });

  const user = userEvent.setup();
  return {
    /** The bodies that were sent to an endpoint, in their order. */
    asked: (endpoint: Endpoint) => asked.filter((one) => one.endpoint === endpoint).map(({ body }) => body),
    /** Where the app is now. */
    place: () => place,
    back: () => act(async () => router.back()),
    /** Gives the screen other properties. */
    rerender: (next: ReactNode) => act(async () => show(next)),
    /** Taps what bears this text, as soon as it is there. */
    press: async (text: string | RegExp) => user.press(await screen.findByText(text)),
  };
}

/** The bundler gives the router the files of src/routes in this form. */
const contextOf = (routes: Record<string, () => ReactNode>) =>
  Object.assign((file: string) => ({ default: routes[file] }), {
    keys: () => Object.keys(routes),
    resolve: (file: string) => file,
    id: 'routes',
  });

/** What a screen leaves on the device or in the cache is not the next test's. */
afterEach(async () => {
  // A session that was just found goes on to load its client, which must not come after the end.
  await initSupabase();
  queryClient.clear();
  await AsyncStorage.clear();
});

async function signIn() {
  const session = {
    access_token: 'token',
    refresh_token: 'refresh',
    token_type: 'bearer',
    expires_in: 3600,
    expires_at: Math.round(Date.now() / 1000) + 3600,
    user: USER,
  };
  const key = `sb-${new URL(API_HOST).hostname.split('.')[0]}-auth-token`;
  await AsyncStorage.setItem(key, JSON.stringify(session));
}

type Asked = { endpoint: Endpoint; body: unknown };

function answerWith(replies: Replies): Asked[] {
  const asked: Asked[] = [];
  globalThis.fetch = jest.fn(
    async (address: URL | RequestInfo, { method = 'GET', body }: RequestInit = {}) => {
      const { pathname, searchParams } = new URL(String(address));
      const endpoint = `${method} ${pathname.replace('/api/v1', '')}` as Endpoint;
      const sent = typeof body === 'string' ? JSON.parse(body) : body;
      asked.push({ endpoint, body: sent });
      const reply = Object.hasOwn(replies, endpoint) ? replies[endpoint] : refusal(404, '没有这个接口');
      const data = typeof reply === 'function' ? await reply(sent, Object.fromEntries(searchParams)) : reply;
      if (data instanceof Refusal) {
        return Response.json({ code: 1, success: false, error: data.error }, { status: data.status });
      }
      return data instanceof Response ? data : Response.json({ code: 0, success: true, data });
    },
  );
  return asked;
}
