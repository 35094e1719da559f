import { Hono } from 'hono';
import { textOf } from '@/core/requests/replyFields';
import type { RecordStore } from '../core/records';
import { applicationsIn } from './applications';
import { appliedPage, applyPage } from './applyPage';

const LONGEST_NAME = 20;

/** Where people apply for the programme of the season. */
export function seasonRoutes({ records }: { records: RecordStore }) {
  const routes = new Hono();
  routes.get('/apply', (c) => c.html(applyPage()));

  routes.post('/apply', async (c) => {
    const form = await c.req.parseBody();
    const [name, phone] = [form.name, form.phone].map((value) => textOf(value).trim());
    const application = { name: name.slice(0, LONGEST_NAME), phone };
    if (!name || !/^1\d{10}$/.test(phone)) {
      return c.html(applyPage(application, '请填写称呼和 11 位手机号'), 400);
    }
    applicationsIn(records).put(application, { id: phone });
    return c.html(
      appliedPage(application.name, /Android|iPhone|iPad/.test(c.req.header('user-agent') ?? '')),
    );
  });
  return routes;
}
