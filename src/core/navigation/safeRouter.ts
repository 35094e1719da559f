import { useLocalSearchParams, useNavigation, useNavigationContainerRef, useRouter } from 'expo-router';
import { useMemo } from 'react';

import { openScreen, wayTo, type Way } from './openScreen';
import { PACKED_PARAM, packParams, readParams, type RouteParams } from './routeParams';
import type { ScreenPath, Screens } from './screens';

type Open = <P extends ScreenPath>(path: P, params?: Screens[P]) => void;

type WayTo = <P extends ScreenPath>(path: P, params?: Screens[P]) => Way;

type NavigationTree = {
  key: string;
  routeNames: readonly string[];
  routes: readonly { name: string; state?: unknown }[];
};

/** All screens but the tabs lie in one stack, which the router keeps in a frame of its own. */
const stackIn = (frame: NavigationTree) => frame.routes[0]?.state as NavigationTree | undefined;

function holdsRoute(tree: NavigationTree, name: string): boolean {
  return tree.routes.some(
    (route) => route.name === name || (!!route.state && holdsRoute(route.state as NavigationTree, name)),
  );
}

/** The screen's parameters as a text, which stays the same where the router makes a new object for each render. */
const useParamsText = () => JSON.stringify(useLocalSearchParams());

const readText = (text: string) => readParams(JSON.parse(text) as RouteParams);

/** The router with which every screen opens another: paths are plain, parameters travel packed. */
export function useSafeRouter() {
  const router = useRouter();
  const screen = useNavigation();
  const container = useNavigationContainerRef();
  const paramsText = useParamsText();

  return useMemo(() => {
    const target = (path: string, params: RouteParams = {}) => ({
      pathname: path,
      params: { [PACKED_PARAM]: packParams(params) },
    });
    /** The router would look for an address among all there are, several times over, before it pushes the same. */
    const add = (path: ScreenPath, params?: RouteParams) => {
      const stack = stackIn(container.getRootState() as NavigationTree);
      const name = path.slice(1);
      const way = target(path, params);
      if (!stack?.routeNames.includes(name)) return router.push(way);
      container.dispatch({ type: 'PUSH', payload: { name, params: way.params }, target: stack.key });
    };
    const push: Open = (path, params) => openScreen(path, () => add(path, params), params);
    const to: WayTo = (path, params) => wayTo(path, () => add(path, params), params);
    const replace: Open = (path, params) =>
      openScreen(path, () => router.replace(target(path, params)), params);
    const dismissTo: Open = (path, params) =>
      openScreen(path, () => router.dismissTo(target(path, params)), params);
    return {
      ...router,
      push,
      /** For a button that does nothing else: `onPress={router.to('/notes')}`. Its screen is prepared while the finger is down. */
      to,
      replace,
      /** Leaves this screen, for the home where it was opened by its address. What comes late, when another one is open, closes nothing. */
      back: () => {
        if (!screen.isFocused()) return;
        if (router.canGoBack()) router.back();
        else router.replace('/');
      },
      /** Returns to the screen of this path when it is open, else opens it. */
      navigate: ((path, params) => {
        const tree = container.getRootState() as NavigationTree | undefined;
        const isOpen = !!tree && holdsRoute(tree, path.replace(/^\//, ''));
        if (isOpen) dismissTo(path, params);
        else push(path, params);
      }) as Open,
      /** Returns to the screen of this path when it is open, else takes the place of the present one. */
      dismissTo,
      setParams: (params: RouteParams) =>
        router.setParams({ [PACKED_PARAM]: packParams({ ...readText(paramsText), ...params }) }),
    };
  }, [router, screen, container, paramsText]);
}

/** What the screen of this path was given: `useSafeSearchParams<'/chat'>()`. The same object until it changes. */
export function useSafeSearchParams<P extends ScreenPath>(): Partial<Screens[P]> {
  const paramsText = useParamsText();
  return useMemo(() => readText(paramsText) as Partial<Screens[P]>, [paramsText]);
}
