import type { Area } from '../area';
import { calendarsOf } from '../calendars';

export default {
  'GET /now'() {
    const calendars = calendarsOf(new Date());
    return { lunar: { text: calendars.lunar.text }, calendars };
  },
} satisfies Area;
