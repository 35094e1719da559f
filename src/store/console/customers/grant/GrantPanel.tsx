/*
 * Lets staff choose the scopes to ask for and shows the code that carries them. The parent owns
 * the chosen list and gets a new array at each press, while `useGrant` works with the list its
 * current attempt began with. A changed choice therefore leaves the code on show as it is and only
 * brings up a notice; renewing issues a code for the current choice. A confirmed grant goes to the
 * parent through `onGranted`.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { Icon } from '@/core/screen/Icon';
import { Touch } from '@/core/screen/Touch';
import { PAINT } from '@/core/theme/paints';
import { REACH } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { MK } from '@/store/kit/consolePalette';
import { ConsoleText } from '@/store/kit/ConsoleText';
import { SectionTitle } from '@/store/kit/SectionTitle';

import { AUTH_SCOPES } from './authScopes';
import { GrantCode } from './GrantCode';
import type { Grant } from './grantedCustomer';
import { useGrant } from './useGrant';

type GrantPanelProps = {
  /**
   * Keys out of `AUTH_SCOPES`. The panel lets staff untick the last one, but `useGrant` refuses to
   * issue a code for an empty list and shows an error instead.
   */
  scopes: string[];
  onScopes: (scopes: string[]) => void;
  /** Whose record the grant completes, if it is theirs. */
  knownName?: string;
  /**
   * Runs after the archive has been read or has failed to be read, so `grant.archive` may be an
   * `Error`. It is not called once the panel is gone or the store has changed in the meantime.
   */
  onGranted: (grant: Grant) => void;
};

/** The customer scans, and confirms on the phone what the store may read. */
export function GrantPanel({ scopes, onScopes, knownName, onGranted }: GrantPanelProps) {
  // The hook takes `scopes` into its first attempt on mount and ignores later changes until
  // `renew` is called, which uses the list of the latest render.
  const { state, renew } = useGrant(scopes, onGranted);
  // Order must not count: a key that is unticked and ticked again moves to the end, yet asks for
  // the same thing. Both lists are copied first because `sort` works in place, and they belong to
  // the ticket and the parent. Only at `ready` is there a code on show to be outdated.
  const isOutdated =
    state.step === 'ready' && state.ticket.scope.slice().sort().join() !== scopes.slice().sort().join();
  // Builds a new array either way, so the parent's own list is never changed under it.
  const toggle = (key: string) =>
    onScopes(scopes.includes(key) ? scopes.filter((other) => other !== key) : [...scopes, key]);

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <GrantCode state={state} onRenew={renew} />
      {knownName && (
        <ConsoleText size="detail" tone="gold" style={styles.centred}>
          {`APP 里的称呼也是「${knownName}」时，补充到这份档案；称呼不同则另建一份，由你核对是不是同一个人。`}
        </ConsoleText>
      )}
      <SectionTitle
        text="本次请求的授权范围"
        right={
          <ConsoleText size="note" tone="dim">
            客户可逐项关闭
          </ConsoleText>
        }
      />
      <View style={styles.scopes}>
        {AUTH_SCOPES.map(({ key, label, desc, icon }) => {
          const isChosen = scopes.includes(key);
          // The whole row is the checkbox: `aria-checked` tells assistive technology what the
          // colours and the right-hand icon tell the eye.
          return (
            <Touch
              key={key}
              role="checkbox"
              aria-checked={isChosen}
              onPress={() => toggle(key)}
              style={[styles.scope, isChosen && styles.chosen]}
            >
              <Icon name={icon} size={20} color={isChosen ? MK.purple : MK.dim} />
              <View style={styles.words}>
                <ConsoleText weight="600" tone={isChosen ? 'text' : 'sub'}>
                  {label}
                </ConsoleText>
                <ConsoleText size="note" tone="sub">
                  {desc}
                </ConsoleText>
              </View>
              <Icon
                name={isChosen ? 'checkmark-circle' : 'ellipse-outline'}
                size={22}
                color={isChosen ? MK.purple : MK.dim}
              />
            </Touch>
          );
        })}
      </View>
      {isOutdated && (
        <Touch onPress={renew} style={styles.notice}>
          <Icon name="refresh" size={18} color={MK.gold} />
          <ConsoleText size="detail" tone="gold" style={styles.words}>
            授权范围已修改，屏上这张码仍是旧范围。点击重新生成，或告诉客户按当前范围确认。
          </ConsoleText>
        </Touch>
      )}
      <ConsoleText size="note" tone="dim">
        有效期由客户在手机上选：仅本次、7 天或 30 天，也可随时在 APP
        内解绑；解绑后本机立即失去读取权限，已生成的本地报告仍归商家。
      </ConsoleText>
    </ScrollView>
  );
}

/**
 * `words` takes the width that the icons leave, so a long description wraps instead of pushing the
 * tick out of its row.
 */
const styles = StyleSheet.create({
  content: { gap: 14 * REACH, paddingHorizontal: 22 * REACH, paddingBottom: 30 * REACH },
  centred: { textAlign: 'center' },
  scopes: { gap: 8 * REACH },
  scope: {
    minHeight: 60 * REACH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12 * REACH,
    paddingVertical: 8 * REACH,
    paddingHorizontal: 16 * REACH,
    borderRadius: 18 * REACH,
    borderWidth: 1,
    borderColor: MK.lineSoft,
    backgroundColor: MK.card,
  },
  chosen: { borderColor: MK.line, backgroundColor: hexToRgba(PAINT.crocus, 0.1) },
  words: { flex: 1 },
  notice: {
    minHeight: 48 * REACH,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10 * REACH,
    paddingVertical: 10 * REACH,
    paddingHorizontal: 16 * REACH,
    borderRadius: 16 * REACH,
    backgroundColor: MK.goldSoft,
  },
});
