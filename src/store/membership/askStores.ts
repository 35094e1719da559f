import { callServer, ServerError, type CallOptions } from '@/core/requests/callServer';
import { zh } from '@/i18n/zh';

/** Calls the stores' part of our service, which not every deployment has. */
export async function askStores<T>(path: string, options?: CallOptions): Promise<T> {
  try {
    return await callServer<T>(path, options);
  } catch (error) {
    const reason = error instanceof ServerError && absenceOf(error);
    throw reason ? new ServerError(error.status, { reason, cause: error }) : error;
  }
}

function absenceOf({ status, code }: ServerError): string | undefined {
  if (status === 0) return zh('门店授权服务尚未上线或网络不可达，请让门店确认服务已开通');
  const isMissing = (status === 404 || status === 405) && !code;
  return isMissing ? zh('门店授权服务尚未上线（接口未部署），请让门店确认服务已开通') : undefined;
}
