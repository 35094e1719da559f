import { VISION_SLOTS } from '@/store/console/session/visionSlots';
import { completeInquiry } from '@/store/report/model/completeInquiry';
import { openDatabase } from '../core/database';
import { openRecords } from '../core/records';
import { startStoreSession } from '../stores/storeSessions';
import { startTestServer } from '../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
let session: string;
beforeAll(async () => {
  server = await startTestServer();
  const db = openDatabase(server.dataDir);
  ({ session } = startStoreSession(openRecords(db), { storeId: 's', deviceId: 'mir_1' }));
  db.close();
});
afterAll(() => server.remove());

async function ask(path: string, body: object | FormData) {
  const response = await fetch(`${server.url}/api/v1/store-inquiry/${path}`, {
    method: 'POST',
    headers: { 'x-store-session': session },
    body: body instanceof FormData ? body : JSON.stringify(body),
  });
  return { status: response.status, ...(await response.json()) };
}

function photo(slot: string, bytes: number[]) {
  const form = new FormData();
  form.append('slot', slot);
  form.append('file', new Blob([new Uint8Array(bytes)]), 'shot.jpg');
  return form;
}

/** A whole session: nine photos, then the n-th option of every question. */
async function examine(person: number) {
  const findings = [];
  for (const { key } of VISION_SLOTS)
    findings.push((await ask('observe', photo(key, [0xff, 0xd8, 0xff, person]))).data);
  const record = { profile: { localId: `c${person}`, gender: '女' }, findings, answers: [] as object[] };
  const covered: string[] = [];
  for (let round = 1; round <= 3; round++) {
    const { data } = await ask('questions', { ...record, round, covered });
    covered.push(...data.covered);
    for (const { text, options } of data.questions)
      record.answers.push({ q: text, a: options[person % options.length] });
  }
  expect(new Set(covered).size).toBe(covered.length);
  return { findings, report: (await ask('analyze', record)).data.report };
}

test('people differ, the same person does not, and no field of an analysis is missing', async () => {
  const [first, again, other] = [await examine(1), await examine(1), await examine(2)];
  expect(again.report).toEqual(first.report);
  expect(other.report.syndromeMain).not.toBe(first.report.syndromeMain);
  // Nobody looked at the photos.
  expect([first.findings[0].signs, first.report.faceSigns]).toEqual([[], []]);
  expect(completeInquiry(first.report)).toEqual({ ...first.report, findings: [] });
  expect((await fetch(first.findings[0].imageUrl)).headers.get('content-type')).toBe('image/jpeg');
});

test('whoever passes over every question about how they are keeps what they told of their health', async () => {
  const { data } = await ask('analyze', {
    profile: { localId: 'c3', gender: '女' },
    answers: [
      { q: '最近睡得怎么样？', a: '（客户未作答）' },
      { q: '你现在怀孕，或者在哺乳吗？', a: '已经怀孕' },
    ],
  });
  expect(data.report).toMatchObject({ syndromeMain: '', health: '已经怀孕' });
  expect(data.report.intro).toContain('不能辨证');
});

test('only a photo is looked at', async () => {
  expect((await ask('observe', photo('face-front', [1, 2, 3]))).status).toBe(415);
  expect((await ask('observe', photo('elbow', [0xff, 0xd8, 0xff]))).status).toBe(400);
});
