import { fieldsOf, recordsOf, textOf } from '@/core/requests/replyFields';
import { ALERT_METRICS, type AlertMetric } from '@/core/vitals/alertWords';
import { DEFAULT_ALERT_CONFIG, type VitalAlertThresholds } from '@/ring/alerts/alertRules';
import type { Area, Call } from '../core/area';
import { refuse } from '../core/refuse';
import {
  addRecipient,
  alertRecipients,
  alertSenders,
  answerSender,
  dropRecipient,
  takeOverRecipients,
} from '../people/alertRecipients';
import { inTransaction } from '../tables/inTransaction';

type Config = Partial<Record<AlertMetric, Partial<VitalAlertThresholds>>>;
type Settings = { enabled?: boolean; familyNotify?: boolean; config?: Config };

const settingsOf = ({ mine }: Call) => mine.one<Settings>('alert-settings');

const accountOf = (call: Call) => ({ ...settingsOf(call).read(), contacts: alertRecipients(call) });

/** From which reading on somebody is warned, and who hears of it: the same on each of their phones. */
export default {
  'GET /': accountOf,

  'PUT /'(call) {
    const { config, ...switches } = settingsIn(call.body);
    settingsOf(call).merge({ ...switches, config: laidTogether(settingsOf(call).read()?.config, config) });
    return accountOf(call);
  },

  /**
   * What a phone kept by itself until now, which may not be the first to come. What the account has lies above it, bound
   * by bound; what is as usual nobody has chosen, and alerts that are on somewhere stay on.
   */
  'POST /phone': (call) =>
    inTransaction(call.db, () => {
      const phone = settingsIn(call.body);
      const account = settingsOf(call).read();
      const config = laidTogether(chosenIn(phone.config), account?.config);
      settingsOf(call).write({ ...(account ?? phone), config });
      const found = recordsOf(call.body.contacts).slice(0, 30);
      takeOverRecipients(
        call,
        found.map(({ userId, nickname }) => ({ userId: textOf(userId), nickname: textOf(nickname) })),
      );
      return accountOf(call);
    }),

  'POST /recipients': (call) =>
    inTransaction(call.db, () => {
      addRecipient(call, { userId: textOf(call.body.userId), nickname: textOf(call.body.nickname) });
      return accountOf(call);
    }),
  'DELETE /recipients/:id'(call) {
    dropRecipient(call.mine, call.params.id);
    return accountOf(call);
  },

  'GET /senders': alertSenders,
  'PUT /senders/:id'(call) {
    const { answer } = call.body;
    if (answer !== 'yes' && answer !== 'no') return refuse(400, '没有这个选项');
    answerSender(call, call.params.id, answer);
  },
} satisfies Area;

const laidTogether = (below: Config = {}, above: Config = {}): Config =>
  Object.fromEntries(
    ALERT_METRICS.filter(({ key }) => below[key] || above[key]).map(({ key }) => [
      key,
      { ...below[key], ...above[key] },
    ]),
  );

/** Older apps bring all bounds, also those that nobody has touched. */
const chosenIn = (config: Config = {}): Config =>
  Object.fromEntries(
    ALERT_METRICS.flatMap(({ key }) => {
      const usual = Object.entries(DEFAULT_ALERT_CONFIG[key]);
      const chosen = Object.entries(config[key] ?? {}).filter(
        ([bound, value]) => !usual.some(([name, normal]) => name === bound && normal === value),
      );
      return chosen.length ? [[key, Object.fromEntries(chosen)]] : [];
    }),
  );

const BOUNDS = ['warnLow', 'warnHigh', 'criticalLow', 'criticalHigh'] as const;

function settingsIn(body: Call['body']): Settings {
  const config = fieldsOf(body.config);
  const metrics = ALERT_METRICS.filter(({ key }) => key in config).map(({ key }) => [
    key,
    boundsIn(config[key]),
  ]);
  return {
    ...(typeof body.enabled === 'boolean' && { enabled: body.enabled }),
    ...(typeof body.familyNotify === 'boolean' && { familyNotify: body.familyNotify }),
    ...(metrics.length > 0 && { config: Object.fromEntries(metrics) }),
  };
}

function boundsIn(value: unknown): Partial<VitalAlertThresholds> {
  const given = fieldsOf(value);
  const isBound = (bound: unknown) => bound === null || (typeof bound === 'number' && Number.isFinite(bound));
  return {
    ...(typeof given.enabled === 'boolean' && { enabled: given.enabled }),
    ...Object.fromEntries(BOUNDS.filter((name) => isBound(given[name])).map((name) => [name, given[name]])),
  };
}
