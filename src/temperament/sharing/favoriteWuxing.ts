import { callServer } from '@/core/requests/callServer';

/** A type among the user's favourites. Who reads it makes do with what is there. */
export type FavoriteWuxingPayload = Partial<
  Record<
    | 'key'
    | 'code'
    | 'element'
    | 'form'
    | 'name'
    | 'title'
    | 'elegantName'
    | 'fullName'
    | 'oldName'
    | 'englishName'
    | 'deruDazName'
    | 'stateWord'
    | 'yinyang'
    | 'tone'
    | 'season'
    | 'constitution'
    | 'persona'
    | 'oneLiner'
    | 'trait'
    | 'tendency'
    | 'nourish'
    | 'verse'
    | 'verseSource',
    string
  > &
    Record<'lifeIndex' | 'confidence', number>
> & { tags?: readonly string[] };

/** Keeps a type as it is now; the one of the same title is replaced. */
export const saveFavoriteWuxing = (title: string, payload: FavoriteWuxingPayload, session: string) =>
  callServer('/favorites', { body: { type: 'wuxing', title, payload }, session });
