import { html } from 'hono/html';
import { ownPage } from '../releases/downloadPage';

export type Application = { name: string; phone: string };

const APPLIED = 'activity?activityId=season_42d&applied=1';

export const applyPage = ({ name, phone }: Application = { name: '', phone: '' }, complaint = '') =>
  ownPage(
    '首季报名',
    html`<section>
      <h2>四十二日节气养生营</h2>
      <p>从冬至到立春，每天十分钟，跟着节气养一养。不收费用，随时可以停。</p>
      <form method="post" action="/season/apply">
        <label
          >怎么称呼你<input name="name" value="${name}" maxlength="20" autocomplete="name" required
        /></label>
        <label
          >手机号<input
            name="phone"
            value="${phone}"
            type="tel"
            inputmode="numeric"
            maxlength="11"
            autocomplete="tel"
            required
        /></label>
        ${complaint && html`<small role="alert">${complaint}</small>`}
        <button class="button">提交报名</button>
        <small>手机号只用来确认名额，不作他用。</small>
      </form>
    </section>`,
  );

/** The app knows its own link; a browser goes to the same screen by its address. */
export const appliedPage = (name: string, isPhone: boolean) =>
  ownPage(
    '报名已提交',
    html`<section>
      <h2>${name}，名额给你留好了</h2>
      <p>报名已经记下，活动页上看得到。今晚先早睡一会儿。</p>
      <a class="button" target="_top" href="${isPhone ? 'chenglan://' : '/'}${APPLIED}">回到澄岚</a>
    </section>`,
  );
