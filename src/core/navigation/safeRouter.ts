import { useLocalSearchParams, useNavigationContainerRef, useRouter } from 'expo-router';
import { useMemo } from 'react';

import { PACKED_PARAM, packParams, readParams, type RouteParams } from './routeParams';

type NavigationTree = { routes: readonly { name: string; state?: unknown }[] };

function holdsRoute(tree: NavigationTree, name: string): boolean {
  return tree.routes.some(
    (route) => route.name === name || (!!route.state && holdsRoute(route.state as NavigationTree, name)),
  );
}

/** The router with which every screen opens another: paths are plain, parameters travel packed. */
export function useSafeRouter() {
  const router = useRouter();
  const container = useNavigationContainerRef();
  const plain = useLocalSearchParams();

  return useMemo(() => {
    const target = (path: string, params: RouteParams) => ({
      pathname: path,
      params: { [PACKED_PARAM]: packParams(params) },
    });
    return {
      ...router,
      push: (path: string, params: RouteParams = {}) => router.push(target(path, params)),
      replace: (path: string, params: RouteParams = {}) => router.replace(target(path, params)),
      /** Returns to the screen of this path when it is open, else opens it. */
      navigate: (path: string, params: RouteParams = {}) => {
        const tree = container.getRootState() as NavigationTree | undefined;
        const isOpen = !!tree && holdsRoute(tree, path.replace(/^\//, ''));
        if (isOpen) router.dismissTo(target(path, params));
        else router.push(target(path, params));
      },
      setParams: (params: RouteParams) =>
        router.setParams({ [PACKED_PARAM]: packParams({ ...readParams(plain), ...params }) }),
    };
  }, [router, container, plain]);
}

/** The parameters of the screen that calls it; the same object until they change. */
export function useSafeSearchParams<
  T extends RouteParams = Record<string, string | undefined>,
>(): Partial<T> {
  const plain = useLocalSearchParams();
  // The router makes a new object for each render.
  const identity = JSON.stringify(plain);
  return useMemo(() => readParams(JSON.parse(identity) as RouteParams) as Partial<T>, [identity]);
}
