import { personaOf, constitutionFields } from '../reckoning/persona';
import { currentType } from '../archive/constitution';
import { favoriteConversation, type Favorite } from '../api/favorites';
import { conversationsOf, messagesOf } from '../core/conversations';
import { daysAgo, type Sample } from '../household/household';

/** What she saved, of each kind one. Comes after the conversations: samples are filled by their names. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  const favorites = own.many<Favorite>('favorites');
  const [latest, ...earlier] = conversationsOf(own).list();

  const type = currentType(own);
  if (type) {
    const {
      code,
      name,
      title,
      englishName,
      yinyang,
      deruDazName,
      stateWord,
      oneLiner,
      verse,
      verseSource,
      tags,
    } = personaOf(type);
    const named = { code, name, title, englishName, yinyang, deruDazName, stateWord, oneLiner };
    const payload = { ...constitutionFields(type), ...named, verse, verseSource, tags };
    favorites.put({ type: 'wuxing', title: `${code}·${name}`, payload }, { at: daysAgo(20, '21:10') });
  }
  const talk = earlier.at(-1);
  if (talk) favorites.put(favoriteConversation(own, talk.id), { at: daysAgo(8, '21:30') });
  const answer =
    latest &&
    messagesOf(own, latest.id)
      .list()
      .find(({ role }) => role === 'assistant');
  if (answer) {
    const payload = { content: answer.content, messageId: answer.id, conversationId: latest.id };
    favorites.put({ type: 'message', title: '', payload }, { at: daysAgo(0, '07:12') });
  }
};

export default fill;
