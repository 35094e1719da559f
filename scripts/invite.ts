// Lets ten people sign up with a code, which is four Chinese characters as a rule:  npm run invite -- CODE
import { invite } from '../server/accounts/inviteCodes';
import { changeRecords } from './changeRecords';

changeRecords('npm run invite -- CODE, such as 春风化雨', (records, code) => {
  const places = invite(records, code);
  return `With ${code} ${places} people can sign up, and each of them can invite others.`;
});
