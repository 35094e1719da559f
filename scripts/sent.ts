// Notes that an order of the shop is on its way; the log names the numbers:  npm run sent -- NUMBER
import { sendOrder } from '../server/shop/orders';
import { changeRecords } from './changeRecords';

changeRecords('npm run sent -- NUMBER', (records, orderNo) => {
  sendOrder(records, orderNo);
  return `${orderNo} is on its way: its buyer sees it, and can no longer cancel it.`;
});
