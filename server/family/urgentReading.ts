import { familyOf, isReadBy } from '../archive/family';
import { isOn } from '../archive/notifySettings';
import { levelOfKind } from '../archive/sharedParts';
import type { VitalItem } from '../archive/vitalItems';
import type { Call } from '../core/area';
import { tellIfWanted } from '../core/notices';

const AGAIN_AFTER_MS = 3_600_000;
/** Pressure and sugar have a switch of their own. */
const OF_DASHBOARD = ['bloodPressure', 'bloodSugar'];

const ASK = '请马上联系对方，看看是否平安、有没有去医院。';

/**
 * Tells those who may read a value that somebody has typed, and that cannot wait until tomorrow. Whoever measures again
 * within the hour alarms nobody twice.
 */
export function tellOfUrgentReading(
  { records, people, mine, userId }: Pick<Call, 'records' | 'people' | 'mine' | 'userId'>,
  metric: string,
  { key, name, value, unit, urgent }: VitalItem,
) {
  const level = levelOfKind(mine, `readings/${metric}`);
  if (!urgent || level === 'none') return;
  const told = mine.one<Record<string, number>>('urgent-told');
  if (Date.now() - (told.read()?.[metric] ?? 0) < AGAIN_AFTER_MS) return;
  const wayTo = (to: string) => ({ from: userId, to });
  const family = familyOf(mine)
    .list()
    .flatMap((member) => member.userId ?? []);
  const readers = [...new Set([...records.ownersWith('family', { userId }), ...family])]
    .filter((id) => isReadBy({ records }, id, userId))
    // Of whom they want to hear no more, they have agreed to alerts or not.
    .filter((id) => !people.isSilenced(wayTo(id)) || people.takesAlerts(wayTo(id)))
    .filter((id) => isOn(records.of(id), 'family_alert'))
    .filter((id) => !OF_DASHBOARD.includes(metric) || isOn(records.of(id), 'data_alert'));
  told.merge({ [metric]: Date.now() });
  for (const id of readers) {
    tellIfWanted(records.of(id), 'archive/metricAbnormal', {
      title: '家人的读数需要马上处理',
      summary: '打开看看是谁，尽快联系对方。',
      content: [people.nameTo(wayTo(id)), name, level === 'full' && `${value} ${unit}`.trim(), ASK]
        .filter(Boolean)
        .join('\n'),
      sender: '生命档案',
      measured: key,
    });
  }
}
