import { deviceTimeZone } from './deviceTimeZone';

export type EmergencyNumbers = Readonly<Record<'ambulance' | 'crisis' | 'fire' | 'police', string>>;

const numbers = (ambulance: string, crisis: string, fire = ambulance, police = fire): EmergencyNumbers => ({
  ambulance,
  crisis,
  fire,
  police,
});

export const NUMBERS_IN_CHINA = numbers('120', '12356', '119', '110');
const NORTH_AMERICA = numbers('911', '988');

/** Whom to call where a clock goes by one of these zones. Elsewhere those of the reader's language are told. */
const BY_ZONE: readonly (readonly [RegExp, EmergencyNumbers])[] = [
  [/^Asia\/(?:Shanghai|Urumqi|Chongqing|Chungking|Harbin|Kashgar)$|^PRC$/, NUMBERS_IN_CHINA],
  [/^Asia\/Taipei$|^ROC$/, numbers('119', '1925', '119', '110')],
  [/^(?:Asia\/Hong_Kong|Hongkong)$/, numbers('999', '18111')],
  [/^Asia\/Maca[uo]$/, numbers('999', '2852 5222')],
  [/^(?:Asia\/Singapore|Singapore)$/, numbers('995', '1767', '995', '999')],
  [/^Asia\/(?:Kuala_Lumpur|Kuching)$/, numbers('999', '999')],
  [/^(?:Asia\/Tokyo|Japan)$/, numbers('119', '0120-279-338', '119', '110')],
  [/^(?:Asia\/Seoul|ROK)$/, numbers('119', '109', '119', '112')],
  [/^Asia\/Bangkok$/, numbers('1669', '1323', '199', '191')],
  [/^Europe\/(?:London|Belfast)$|^GB$/, numbers('999', '116 123')],
  [/^Europe\/Dublin$/, numbers('112', '116 123')],
  [/^Europe\/Paris$/, numbers('15', '3114', '18', '17')],
  [/^Europe\/(?:Berlin|Busingen)$/, numbers('112', '0800 1110111', '112', '110')],
  [/^Europe\/Vienna$/, numbers('144', '142', '122', '133')],
  [/^Europe\/Zurich$/, numbers('144', '143', '118', '117')],
  [/^(?:Europe\/Madrid|Atlantic\/Canary|Africa\/Ceuta)$/, numbers('112', '024')],
  [/^(?:Europe\/Lisbon|Atlantic\/(?:Madeira|Azores))$/, numbers('112', '1411')],
  [/^Europe\/(?:Rome|San_Marino|Vatican)$/, numbers('112', '112')],
  [/^Europe\/Amsterdam$/, numbers('112', '113', '112')],
  [/^Europe\/(?:Warsaw|Budapest)$|^Poland$/, numbers('112', '116 123')],
  [/^Europe\/Stockholm$/, numbers('112', '90101')],
  [/^Europe\/Oslo$/, numbers('113', '116 123', '110', '112')],
  [/^Europe\/(?:Helsinki|Mariehamn)$/, numbers('112', '09 2525 0111')],
  [/^Europe\/Athens$/, numbers('112', '1018')],
  [/^Asia\/(?:Kolkata|Calcutta)$/, numbers('112', '14416')],
  // Where no line for those in despair is surely open to everybody, at night too, the ambulance is.
  [
    /^Europe\/(?:Copenhagen|Prague|Bucharest|Istanbul|Moscow|Kaliningrad|Samara|Saratov|Ulyanovsk|Astrakhan|Volgograd|Kirov)$|^Turkey$|^W-SU$/,
    numbers('112', '112'),
  ],
  [
    /^Asia\/(?:Yekaterinburg|Omsk|Novosibirsk|Barnaul|Tomsk|Novokuznetsk|Krasnoyarsk|Irkutsk|Chita|Yakutsk|Khandyga|Vladivostok|Ust-Nera|Magadan|Sakhalin|Srednekolymsk|Kamchatka|Anadyr)$/,
    numbers('112', '112'),
  ],
  [/^Asia\/Riyadh$/, numbers('997', '997', '998', '999')],
  [/^Asia\/(?:Ho_Chi_Minh|Saigon)$/, numbers('115', '115', '114', '113')],
  [/^Asia\/(?:Jakarta|Pontianak|Makassar|Jayapura)$/, numbers('119', '119', '113', '110')],
  [
    /^America\/(?:Mexico_City|Cancun|Merida|Monterrey|Matamoros|Chihuahua|Ciudad_Juarez|Ojinaga|Mazatlan|Bahia_Banderas|Hermosillo|Tijuana)$/,
    numbers('911', '911'),
  ],
  [
    /^America\/(?:Sao_Paulo|Bahia|Fortaleza|Recife|Maceio|Belem|Araguaina|Santarem|Manaus|Cuiaba|Campo_Grande|Porto_Velho|Boa_Vista|Rio_Branco|Noronha)$/,
    numbers('192', '188', '193', '190'),
  ],
  [/^Australia\//, numbers('000', '13 11 14')],
  [/^Pacific\/(?:Auckland|Chatham)$|^NZ$/, numbers('111', '1737')],
  [
    /^America\/(?:New_York|Detroit|Chicago|Denver|Boise|Phoenix|Los_Angeles|Anchorage|Juneau|Sitka|Nome|Adak|Menominee|(?:Indiana|Kentucky|North_Dakota)\/.+|Toronto|Montreal|Vancouver|Edmonton|Calgary|Winnipeg|Regina|Halifax|Moncton|St_Johns|Whitehorse|Yellowknife|Iqaluit)$|^Pacific\/Honolulu$|^(?:US|Canada)\//,
    NORTH_AMERICA,
  ],
];

/** Whom to call at a place, by the time zone of whoever is there. */
export const emergencyNumbersIn = (timeZone: string): EmergencyNumbers | undefined =>
  BY_ZONE.find(([zone]) => zone.test(timeZone))?.[1];

/** Where this device is. Mobile phones reach help by 112 also where no other number is known. */
export const ambulanceNumber = (): string => emergencyNumbersIn(deviceTimeZone())?.ambulance ?? '112';

/** Those of the numbers at a place that a text tells to call, in its order. "180/120" and "120 次" are none. */
export const numbersNamedIn = (text: string, place?: EmergencyNumbers): string[] =>
  [...new Set(place ? Object.values(place) : ['112'])]
    .map((number) => ({
      number,
      at: text.search(new RegExp(`(?<![\\d/.])${number}(?![\\d/]|\\.\\d| ?[次下以%元天])`)),
    }))
    .filter(({ at }) => at >= 0)
    .sort((one, other) => one.at - other.at)
    .map(({ number }) => number);

const KIND_OF: Readonly<Partial<Record<string, keyof EmergencyNumbers>>> = {
  120: 'ambulance',
  119: 'fire',
  110: 'police',
  12356: 'crisis',
  12338: 'crisis',
};
/** "打 120 或 110", "再拨一次 120"; in "血压 120/80" and "120 次" nobody is called. */
const CALLED = /[打拨叫][^，。；：、！\d\n]{0,6}\d{3,5}(?: ?[或和、] ?\d{3,5})?(?![\d/.]| ?[次下以%元天])/g;

/** A Chinese text with the numbers to call at another place. */
export function withNumbersOf(place: EmergencyNumbers, text: string): string {
  // Each is put in once: Taiwan's ambulance has the number of China's fire brigade.
  const there = (number: string) => {
    const kind = KIND_OF[number];
    return kind ? place[kind] : number;
  };
  return text
    .replace('，说不出话就发短信到 12110', '')
    .replace(CALLED, (call) => call.replace(/\d{3,5}/g, there));
}
