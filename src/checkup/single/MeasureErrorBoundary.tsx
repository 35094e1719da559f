import { Component, type ErrorInfo, type ReactNode } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { PageNotice } from '@/core/screen/Notice';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';

type Failure = { hasError: boolean; errorMessage: string };

const NO_FAILURE: Failure = { hasError: false, errorMessage: '' };

/** A fault of the measuring screen ends that screen, not the app. */
export class MeasureErrorBoundary extends Component<{ children: ReactNode }, Failure> {
  override state = NO_FAILURE;

  static getDerivedStateFromError(error: unknown): Failure {
    return { hasError: true, errorMessage: error instanceof Error ? error.message : String(error) };
  }

  override componentDidCatch(error: unknown, { componentStack }: ErrorInfo) {
    console.warn('[vital-measure] 页面渲染异常', error, componentStack);
  }

  handleRetry = () => this.setState(NO_FAILURE);

  override render() {
    const { hasError, errorMessage } = this.state;
    if (!hasError) return this.props.children;
    return <ErrorFallback message={errorMessage} onRetry={this.handleRetry} />;
  }
}

function ErrorFallback({ message, onRetry }: { message: string; onRetry: () => void }) {
  const { t } = useSettings();
  return (
    <Screen>
      <PageNotice
        icon="alert-circle-outline"
        title={t('页面出错了')}
        text={t('测量页遇到异常，可重试或返回上一页')}
      >
        {!!message && (
          <Text size="note" tone="sub" numberOfLines={4}>
            {message}
          </Text>
        )}
        <Button label={t('重试')} onPress={onRetry} />
      </PageNotice>
    </Screen>
  );
}
