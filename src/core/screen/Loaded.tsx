import type { ReactNode } from 'react';

import { VARIANT } from '@/core/config/variant';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { reasonOf, takesLogin } from '@/core/requests/callServer';
import type { Resource } from '@/core/requests/useResource';

import { Button } from './Button';
import { SignInFirst } from './frame/SignInFirst';
import { Breath } from './motion/Breath';
import { Notice } from './Notice';

type LoadedProps<T> = {
  resource: Resource<T>;
  /** What is being prepared, where the first load is more than reading: a source text. */
  waiting?: string;
  /** By default an empty list is empty. */
  isEmpty?: (data: T) => boolean;
  /** What stands there then: a source text, or a `Notice` of the screen's own. */
  empty?: ReactNode;
  children: (data: T) => ReactNode;
};

const isEmptyList = (data: unknown) => Array.isArray(data) && data.length === 0;

/** The four faces of loaded data: on its way, failed, empty, there. What is there stays while it loads again. */
export function Loaded<T>({
  resource,
  waiting,
  isEmpty = isEmptyList,
  empty = '暂无数据',
  children,
}: LoadedProps<T>) {
  const { t } = useSettings();
  const { data, error, isLoading, reload } = resource;
  if (data !== undefined) {
    if (!isEmpty(data)) return children(data);
    return typeof empty === 'string' ? <Notice icon="leaf-outline" title={t(empty)} /> : empty;
  }
  if (isLoading) return <Breath words={waiting && t(waiting)} />;
  if (!error) return null;
  // Trying again would never help there.
  if (VARIANT === 'viroza' && takesLogin(error)) return <SignInFirst />;
  return (
    <Notice icon="cloud-offline-outline" title={t('加载失败')} text={t(reasonOf(error, '请检查网络后重试'))}>
      <Button kind="quiet" icon="refresh" label={t('重试')} onPress={reload} />
    </Notice>
  );
}
