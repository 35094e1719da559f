import { startTestServer } from '../../testing/startTestServer';

let server: Awaited<ReturnType<typeof startTestServer>>;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.remove());

const as = (token: string) => (method: string, path: string, body?: object) =>
  server.call(`/life-archive/${path}`, {
    method,
    token,
    ...(body && { body: body instanceof FormData ? body : JSON.stringify(body) }),
  });

test('a paper opens under its name, and is gone for good once it is deleted', async () => {
  const [ann, eve] = [as(await server.signIn('13900000041')), as(await server.signIn('13900000042'))];
  const form = new FormData();
  form.append('file', new File(['%PDF-1.4'], '体检报告.pdf'));
  expect((await ann('POST', 'attachments', form)).status).toBe(200);

  const [paper] = (await ann('GET', 'attachments')).reply.data;
  expect(paper).toMatchObject({ fileName: '体检报告.pdf', fileType: 'pdf', sizeBytes: 8 });
  expect((await eve('GET', 'attachments')).reply.data).toEqual([]);
  expect((await eve('DELETE', `attachments/${paper.id}`)).status).toBe(404);
  const file = await fetch(paper.url);
  expect([file.status, file.headers.get('cache-control')]).toEqual([200, 'no-store']);
  const [address, seal] = paper.url.split('?');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 3 * 3_600_000);
  expect((await fetch(paper.url)).status).toBe(410);
  clock.mockRestore();
  for (const guessed of [
    address,
    address.replace('private-', '%70rivate-'),
    address.replace('private-', '%2570rivate-'),
    `${address}?until=9999999999999&${seal.replace('until', 'x')}`,
  ]) {
    expect((await fetch(guessed)).status).toBe(410);
  }

  expect((await ann('DELETE', `attachments/${paper.id}`)).status).toBe(200);
  expect((await ann('GET', 'attachments')).reply.data).toEqual([]);
  expect((await fetch(paper.url)).status).toBe(404);
});

test('the latest visit comes first, however its date was written', async () => {
  const ann = as(await server.signIn('13900000043'));
  const visits = ['2024-11-02', '08/03/2026', '2025-1-15'];
  for (const visitDate of visits) await ann('POST', 'visits', { visitDate, hospital: ' 市中医院 ' });
  const dates = async () =>
    (await ann('GET', 'visits')).reply.data.map(({ visitDate }: { visitDate: string }) => visitDate);
  expect(await dates()).toEqual(['08/03/2026', '2025-1-15', '2024-11-02']);

  const [latest] = (await ann('GET', 'visits')).reply.data;
  expect(latest.hospital).toBe('市中医院');
  expect((await ann('PUT', `visits/${latest.id}`, { visitDate: '', hospital: '市中医院' })).status).toBe(400);
  await ann('PUT', `visits/${latest.id}`, { visitDate: '2023-05-01', hospital: '市一医院' });
  expect(await dates()).toEqual(['2025-1-15', '2024-11-02', '2023-05-01']);
});

test('what others may see is set for one’s own archive and those one keeps, and for no other', async () => {
  const [ann, eve] = [as(await server.signIn('13900000044')), as(await server.signIn('13900000045'))];
  await ann('POST', 'family', { name: '小满', relation: '女儿' });
  const { managed } = (await ann('GET', 'permissions')).reply.data;
  expect(managed).toMatchObject([
    { id: 'self', isSelf: true },
    { name: '小满', relation: '女儿' },
  ]);

  const path = `permissions/${managed[1].id}`;
  const permissions = { bazi: 'full', later: 'none' };
  expect((await ann('PUT', path, { permissions })).status).toBe(200);
  expect((await ann('GET', path)).reply.data).toEqual({ permissions });
  expect((await ann('GET', 'permissions/self')).reply.data).toEqual({ permissions: {} });
  expect((await eve('GET', path)).status).toBe(404);
  expect((await ann('PUT', path, { permissions: { bazi: 'all' } })).status).toBe(400);
  expect((await ann('PUT', path, {})).status).toBe(400);
});
