// Plays a model, for those who have none: start the app beside it with the setting that it prints. A question may name the
// manner of its answer, as `server/model/standIn.ts` lists them: "睡不着怎么办 breaks".
import { startStandIn } from '../server/model/standIn';

const { url } = await startStandIn({ port: Number(process.env.PORT || 9114), paceMs: 20 });
console.log(`MODEL_URL=${url}`);
