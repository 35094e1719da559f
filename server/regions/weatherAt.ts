const DAY_MS = 86_400_000;

/** Codes of the WMO, the fair ones oftener, each with the humidity that goes with it. */
const SKIES = [
  { code: 0, humidity: 45 },
  { code: 1, humidity: 50 },
  { code: 2, humidity: 55 },
  { code: 1, humidity: 52 },
  { code: 3, humidity: 65 },
  { code: 0, humidity: 42 },
  { code: 61, humidity: 85 },
];

/** The usual temperature of the season, the place and the hour, under a sky that changes from day to day. */
export function weatherAt({ latitude, longitude, now }: { latitude: number; longitude: number; now: Date }) {
  const localDays = now.getTime() / DAY_MS + longitude / 360;
  const [year, day] = [(localDays - 20) / 365.25, localDays - 15 / 24].map((turns) => turns * 2 * Math.PI);
  const north = Math.abs(latitude);
  const yearly = Math.sign(latitude || 1) * 0.4 * north * -Math.cos(year);
  const temperature = 33 - 0.52 * north + yearly + 4 * Math.cos(day);
  const { code, humidity } = SKIES[Math.floor(localDays + north) % SKIES.length];
  return {
    temperature_2m: Math.round(temperature * 10) / 10,
    relative_humidity_2m: humidity,
    // Rain falls as snow where it freezes.
    weather_code: code === 61 && temperature < 0 ? 71 : code,
  };
}
