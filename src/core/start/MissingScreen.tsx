import { useRouter, type ErrorBoundaryProps } from 'expo-router';
import { useRouteNode } from 'expo-router/build/Route';
import { useState } from 'react';

import { latePart } from '@/core/screen/latePart';

/** Takes the place of a screen that failed. Code that did not arrive is fetched again; all else concerns the whole app. */
export function MissingScreen({ error }: ErrorBoundaryProps) {
  if (error.name !== 'AsyncRequireError') throw error;
  return <LateScreen />;
}

function LateScreen() {
  const router = useRouter();
  const route = useRouteNode()!;
  // The router itself remembers the failure for as long as the page lives.
  const [Screen] = useState(() => latePart(async () => (await route.loadRoute()).default!));
  const leave = () => (router.canGoBack() ? router.back() : router.replace('/'));
  return <Screen onClose={leave} />;
}
