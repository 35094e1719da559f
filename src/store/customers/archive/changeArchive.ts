import { showAlert } from '@/core/dialogs/showAlert';

import { updateCustomerList } from './customerList';

/** Changes the archive for staff, who must know when the device could not keep it. */
export async function changeArchive(change: Parameters<typeof updateCustomerList>[0]): Promise<void> {
  if (await updateCustomerList(change)) return;
  showAlert(
    '客户档案没能存到本机',
    '可能是存储空间不足。现在可以照常接待，但重启后这次改动会丢失，请尽快清理空间。',
  );
}
