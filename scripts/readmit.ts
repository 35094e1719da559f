// Lets somebody who was reported meet others in 同频广场 again; the log names their id:  npm run readmit -- ID
import { heartBlocked } from '../server/people/heartBlocked';
import { changeRecords } from './changeRecords';

changeRecords('npm run readmit -- ID', (records, userId) => {
  heartBlocked(records).remove(userId);
  return `${userId} can meet others again.`;
});
