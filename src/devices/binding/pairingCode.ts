const SCALE = [/^volai[\w-]{6,}$/i, /^fg\d{4}[a-z\d]{2,}$/i, /^\d{12}$/, /^http.*(volai|fg2508|bodyscale)/is];
const RING = [/^yaoheng[\w-]{6,}$/i, /^\d{12,}$/, /^http.*(yaoheng|ring)/is];
const OTHER = [/^[A-Z\d-]{10,24}$/];

const FORMS: ReadonlyMap<string, readonly RegExp[]> = new Map([
  ['volai-scale', SCALE],
  ['yaoheng-ring', RING],
  ['ble-watch', RING],
]);

/** A QR code's text by which a device is bound. */
export type DevicePairingCode = string;

/** Whether a QR code's text is one of this device. */
export function validateQrPayload(text: string, deviceKey: string): text is DevicePairingCode {
  const code = text.trim();
  return code.length >= 8 && (FORMS.get(deviceKey) ?? OTHER).some((form) => form.test(code));
}
