import { Component, type ErrorInfo, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { announce } from '@/core/screen/text/announce';
import { PlainText } from '@/core/screen/text/PlainText';
import { PAINT } from '@/core/theme/paints';
import { WHITE, BRAND } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';
import { tg } from '@/i18n/translate';

type State = { error: unknown; retryCount: number };

/** After this many presses the card stops promising that a press will help. */
const HOPEFUL_RETRIES = 3;

export class ErrorBoundary extends Component<{ children: ReactNode }, State> {
  state: State = { error: undefined, retryCount: 0 };

  static getDerivedStateFromError(error: unknown): Partial<State> {
    return { error: error ?? new Error('render failed') };
  }

  componentDidCatch(error: unknown, info: ErrorInfo) {
    const message = error instanceof Error ? error.message : String(error);
    announce(tg('界面出现了一点问题'), { isUrgent: true });
    console.error('[ErrorBoundary] 捕获渲染异常:', message, info.componentStack?.slice(0, 600));
  }

  retry = () => {
    // A browser that could not fetch a screen's script takes it for missing until the page is new.
    const isScriptMissing = (this.state.error as Error).name === 'AsyncRequireError';
    if (isScriptMissing) location.reload();
    else this.setState(({ retryCount }) => ({ error: undefined, retryCount: retryCount + 1 }));
  };

  render() {
    const { error, retryCount } = this.state;
    if (error === undefined) return this.props.children;
    const isHopeful = retryCount < HOPEFUL_RETRIES;
    return (
      <View style={styles.page}>
        <View style={styles.card}>
          <PlainText style={styles.title}>{tg('界面出现了一点问题')}</PlainText>
          <PlainText style={styles.text}>
            {isHopeful
              ? tg('不影响其他功能，点击下方按钮即可恢复。')
              : tg('多次恢复未成功，请完全退出应用后重新打开。')}
          </PlainText>
          <Pressable
            accessibilityRole="button"
            style={[styles.button, !isHopeful && styles.paleButton]}
            onPress={this.retry}
          >
            <PlainText style={[styles.label, !isHopeful && styles.paleLabel]}>
              {isHopeful ? tg('恢复界面') : tg('再试一次')}
            </PlainText>
          </Pressable>
        </View>
      </View>
    );
  }
}

// Fixed colours: the theme may be what failed.
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 28,
    backgroundColor: PAINT.lilacWhite,
  },
  card: {
    width: '100%',
    maxWidth: 400,
    padding: 28,
    gap: 12,
    borderRadius: 24,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: PAINT.wheat,
    backgroundColor: WHITE,
  },
  title: { fontSize: TYPE.title, fontWeight: '700', color: PAINT.midnight, textAlign: 'center' },
  text: { fontSize: TYPE.reading, lineHeight: 24, color: PAINT.haze, textAlign: 'center' },
  button: {
    marginTop: 12,
    minHeight: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: BRAND,
  },
  paleButton: { backgroundColor: PAINT.lilacWhite },
  label: { fontSize: TYPE.heading, fontWeight: '600', color: WHITE },
  paleLabel: { color: PAINT.violet },
});
