/** What a framed page may do. With both rights one of our own origin would be free to change the app around it. */
export const pageRightsOf = (page: string): string =>
  new URL(page).origin === location.origin ? 'allow-scripts' : 'allow-scripts allow-same-origin';
