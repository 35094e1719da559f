/** The link that opened the page. What it carries behind the "#" leaves the address bar and the history. */
export function takeLink(): string {
  const { href, pathname, search } = window.location;
  window.history.replaceState(window.history.state, '', pathname + search);
  return href;
}
