import { screen } from '@testing-library/react-native';
import { renderScreen } from 'tests/renderScreen';

import { OrderCard } from './OrderCard';

test.each([
  ['pending_pay', ['取消订单', '去支付']],
  ['paid', ['取消订单']],
  ['shipped', ['联系客服', '确认收货']],
  ['completed', ['联系客服']],
])(
  'a %s order offers what can be done with it, and nothing that could only be refused',
  async (status, offers) => {
    const order = { id: 'o1', order_no: '1', status };
    await renderScreen(<OrderCard order={order} isBusy={false} actions={{} as never} />);
    const actions = screen.getAllByText(/^(取消订单|去支付|确认收货|联系客服)$/);
    expect(actions.map(({ props }) => props.children as string)).toEqual(offers);
  },
);
