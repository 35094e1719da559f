const TABS = ['/', '/cultivation', '/profile'];
const HERE = '/life-archive-digital';

/** The screen that a button of the service names; none where it names no other screen. */
export function placeOfAction(route: string): { path: string; isTab: boolean } | undefined {
  const path = route.split('?')[0].trim();
  return path.startsWith('/') && path !== HERE ? { path, isTab: TABS.includes(path) } : undefined;
}
