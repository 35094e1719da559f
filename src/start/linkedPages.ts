/** Links to these pages open the app where it is installed. */
export const LINKED_PAGES = ['/share', '/match', '/blessing-invite'];

const INVITATION = /\/blessing-invite\/([^/?#]+)/;

/** Where a link leads that opens the app. An invitation is a page of the site alone: here it opens an account, with its code. */
export const redirectSystemPath = ({ path }: { path: string }): string => {
  const [, code] = INVITATION.exec(path) ?? [];
  return code ? `/register?inviteCode=${code}` : path;
};
