import { useLocalSearchParams, useNavigationContainerRef, useRouter } from 'expo-router';
import { useMemo } from 'react';

import { PACKED_PARAM, packParams, readParams, type RouteParams } from './routeParams';

type NavigationTree = { routes: readonly { name: string; state?: unknown }[] };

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
  const container = useNavigationContainerRef();
  const paramsText = useParamsText();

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
      /** Returns to the screen of this path when it is open, else takes the place of the present one. */
      dismissTo: (path: string, params: RouteParams = {}) => router.dismissTo(target(path, params)),
      setParams: (params: RouteParams) =>
        router.setParams({ [PACKED_PARAM]: packParams({ ...readText(paramsText), ...params }) }),
    };
  }, [router, container, paramsText]);
}

/** The parameters of the screen that calls it; the same object until they change. */
export function useSafeSearchParams<
  T extends RouteParams = Record<string, string | undefined>,
>(): Partial<T> {
  const paramsText = useParamsText();
  return useMemo(() => readText(paramsText) as Partial<T>, [paramsText]);
}
