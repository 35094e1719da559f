/*
 * Shows staff one sheet that is always on one of five pages: the list, a new intake, a correction,
 * a grant by code, or one customer's detail. A page carries at most a form or an id, and the
 * record itself is looked up in the live customer list on each render. Changes to the archive go
 * through changeArchive as functions of its latest contents, not of what was last rendered.
 * Intake, correction and most joins then open the detail page and push to the cloud, whose outcome
 * becomes the hint handed to the list. Correcting, comparing and removing first pass the staffOnly
 * gate.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { REACH } from '@/core/theme/responsive';
import { noteReceived } from '@/store/account/staffPresence';
import { onStoreLeaving, storeIdNow } from '@/store/account/storeLogin';
import { changeArchive } from '@/store/customers/archive/changeArchive';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { removeCustomer, upsertCustomer } from '@/store/customers/archive/customerArchive';
import { customersNow, useCustomerList } from '@/store/customers/archive/customerList';
import { joinedPair, keptApart, perhapsSame } from '@/store/customers/archive/sameCustomer';
import type { VisitReport } from '@/store/customers/archive/visit';
import {
  pushCustomerToCloud,
  removeRemoteQuietly,
  syncWithCloud,
  waitsForCloud,
} from '@/store/customers/cloud/customerCloud';
import { GhostBtn } from '@/store/kit/buttons';
import { ConsoleSheet } from '@/store/kit/ConsoleSheet';

import { forgetLeftInquiry } from '../session/leftInquiry';
import { useStaffOnly } from '../staff/useStaffOnly';
import { CustomerDetail } from './detail/CustomerDetail';
import { askIfSame } from './askIfSame';
import { ALL_SCOPES } from './grant/authScopes';
import { grantedCustomer, type Grant } from './grant/grantedCustomer';
import { GrantPanel } from './grant/GrantPanel';
import { correctedCustomer, emptyForm, formOf, type IntakeForm } from './intake/intakeForm';
import { IntakePanel } from './intake/IntakePanel';
import { CustomerList } from './list/CustomerList';

type CustomerSheetProps = {
  visible: boolean;
  /** The customer who is being received. */
  activeId?: string;
  onClose: () => void;
  onSelect: (customer: VirozaCustomer) => void;
  onStart: (customer: VirozaCustomer) => void;
  /** Staff want the customer's latest report. */
  onReport: (customer: VirozaCustomer, report: VisitReport) => void;
  /** The customer has been filed: the archive holds them already. */
  onSave: (customer: VirozaCustomer) => void;
  /** The customer is gone from the archive. */
  onRemove: (customerId: string) => void;
};

/**
 * The half-filled form lives inside the page value, so setting another page drops it; that is why
 * `leave` asks first. The detail page holds an id and not a record, so it follows each change to
 * the archive.
 */
type Page =
  | { mode: 'list' }
  | { mode: 'add'; form: IntakeForm }
  | { mode: 'correct'; form: IntakeForm }
  | { mode: 'auth' }
  | { mode: 'detail'; customerId: string };

const LIST: Page = { mode: 'list' };

const TITLES = {
  list: ['客户与档案'],
  add: ['添加客户档案', '没有澄岚 APP 的客户走这一条：本地排盘 + 时令调养'],
  correct: ['修改客户资料', '改了生辰，四柱与体质会重新排；以前的报告都在'],
  auth: ['授权绑定客户', '客户用澄岚 APP 扫码，逐项确认授权范围'],
  detail: ['客户档案', '四柱 · 五行 · 体质 · 历史报告'],
};

/** The console's window onto its customers: find one, read about them, or file somebody new. */
export function CustomerSheet(props: CustomerSheetProps) {
  const { visible, activeId, onClose, onSelect, onStart, onReport, onSave, onRemove } = props;
  const customers = useCustomerList();
  const find = (id: string | undefined) => customers.find((customer) => customer.id === id);
  // What was last asked for; `page` below is what is really shown. Removing a customer therefore
  // needs no reset here: their id is no longer found and the list appears.
  const [opened, setPage] = useState(LIST);
  // Nobody's page is open who is not among the customers.
  const page = opened.mode === 'detail' && !find(opened.customerId) ? LIST : opened;
  /** Staff have opened this customer and filed nobody since: the next grant may complete their record. */
  const [knownId, setKnownId] = useState<string>();
  const [search, setSearch] = useState('');
  // Whoever opens the list next sees everyone.
  if (!visible && search) setSearch('');
  // Held here because GrantPanel is there only on its own page: the scopes staff picked are still
  // picked when they come back to it.
  const [scopes, setScopes] = useState(ALL_SCOPES);
  /** `of` is who was on the device alone when the hint was written. */
  const [cloud, setCloud] = useState<{ isBusy: boolean; hint: string; of?: string }>({
    isBusy: false,
    hint: '',
  });

  // Forgets knownId as well, so a later grant cannot complete the record of whoever was open
  // before. The back button sets LIST alone and keeps knownId: staff can read a record, go back
  // and then scan a code for that same person.
  const showEveryone = () => {
    setPage(LIST);
    setKnownId(undefined);
  };
  const [receivedId, setReceivedId] = useState(activeId);
  // Compares with the activeId of the former render and sets state while rendering, so React
  // renders again before anything of the old page is painted. Storing the new id first makes the
  // condition false next time and ends the loop. Going from one customer straight to another
  // leaves the page as it is.
  if (receivedId !== activeId) {
    setReceivedId(activeId);
    // Whoever is received next sees nothing of the one who has left.
    if (!activeId) showEveryone();
  }
  // An effect event, so the subscription below can be made once and still call the latest version
  // of this function.
  const leaveFormerStore = useEffectEvent(({ isLoggedOut }: { isLoggedOut: boolean }) => {
    // Cleared on each leaving, whatever follows: the hint told of the former store's cloud.
    setCloud({ isBusy: false, hint: '' });
    // A login that has run out may be renewed, and what staff are filling in goes on.
    if (isLoggedOut || storeIdNow()) showEveryone();
  });
  // The arrow returns what onStoreLeaving returns, and React calls that as the cleanup when the
  // sheet unmounts.
  useEffect(() => onStoreLeaving((leaving) => leaveFormerStore(leaving)), []);

  const { staffOnly, staffSheet } = useStaffOnly();
  const unsent = find(cloud.of);
  // A hint tied to a customer ends once that record is gone or no longer waits for the cloud. With
  // `of` set to c1, the hint shows while c1 waits and turns blank after a later sync has sent it.
  // A hint without `of` is never over by this rule.
  const isHintOver = !!cloud.of && !(unsent && waitsForCloud(unsent));
  const shown = page.mode === 'detail' ? find(page.customerId) : undefined;
  // Undefined off the detail page, and then there is no offer to compare.
  const twin = shown && perhapsSame(shown, customers);
  const summary = `${customers.length} 位客户 · ${customers.filter(({ bound }) => bound).length} 位已绑定澄岚 APP`;
  // Only the list has a title without a second entry, so the default puts the customer count
  // there.
  const [title, subtitle = summary] = TITLES[page.mode];

  // Runs `next` at once or after staff agree to lose their input. A new form counts as started
  // when its name holds more than blanks, while a correction asks even if nothing was changed.
  const leave = (next: () => void) => {
    const isStarted = page.mode === 'add' && page.form.record.name.trim() !== '';
    if (isStarted || page.mode === 'correct') askToDiscard(next, page.mode);
    else next();
  };
  // Goes back to the list before telling the parent, so the sheet does not open next time on the
  // page it was closed on.
  const close = () =>
    leave(() => {
      showEveryone();
      onClose();
    });

  // Sets no `of`, so this hint stays until another one replaces or clears it.
  const sync = async () => {
    setCloud({ isBusy: true, hint: '' });
    const { hint } = await syncWithCloud();
    setCloud({ isBusy: false, hint });
  };

  // The common part of intake and grant. Clearing knownId ends its use: the next grant is for
  // somebody else unless staff open a record again.
  const file = (customer: VirozaCustomer) => {
    void changeArchive((latest) => upsertCustomer(latest, customer));
    noteReceived(customer.id);
    setKnownId(undefined);
    onSave(customer);
  };
  const fileNew = async (customer: VirozaCustomer) => {
    file(customer);
    await showAndSend(customer);
  };
  // Applies the same `put` twice: to the latest archive, which is what gets stored, and to the
  // rendered record, which is what gets pushed. The entered values are merged into the stored
  // record by correctedCustomer and do not simply replace it.
  const correct = async (entered: VirozaCustomer) => {
    const known = find(entered.id);
    if (!known) return showEveryone();
    // isUnsent goes in with the same write, so the record is already marked while the push is
    // under way or if it fails.
    const put = (one: VirozaCustomer): VirozaCustomer =>
      one.id === entered.id ? { ...correctedCustomer(one, entered), isUnsent: true } : one;
    // Mapping never adds: if the customer was removed meanwhile, the archive keeps its contents
    // and the correction does not bring them back.
    void changeArchive((latest) => latest.map(put));
    await showAndSend(put(known));
  };
  // Opens the page before the push, so staff need not wait for the network. Until the customer
  // list holds the id, the page falls back to the list. Only a failed push sets `of`, which lets
  // its hint vanish once the record has been sent.
  const showAndSend = async (customer: VirozaCustomer) => {
    setPage({ mode: 'detail', customerId: customer.id });
    const { ok, hint } = await pushCustomerToCloud(customer);
    setCloud({
      isBusy: false,
      hint: ok ? '已同步到门店云端，店里每台镜子同步后都能看到' : `仅本机保存：${hint}`,
      of: ok ? undefined : customer.id,
    });
  };
  const fileGranted = (grant: Grant) => {
    // Matches against customersNow() and not the rendered list, since the archive may have changed
    // while the panel waited for the customer.
    const customer = grantedCustomer(grant, { customers: customersNow(), openedId: knownId });
    file(customer);
    // Staff who have gone on to something else meanwhile are not called back.
    setPage((current) => (current.mode === 'auth' ? { mode: 'detail', customerId: customer.id } : current));
  };

  // Keeps one record of the two and moves the rest of the console over to it. Both are read again
  // by id, and if either is gone nothing is joined.
  const join = (pair: readonly VirozaCustomer[]) => {
    // A visit may have been filed while staff were asked.
    const [one, other] = pair.map(({ id }) => customersNow().find((latest) => latest.id === id));
    if (!one || !other) return showEveryone();
    const { joined, gone } = joinedPair(one, other);
    // Removal and filing are one change, so no reader of the archive finds both records or
    // neither.
    void changeArchive((latest) => upsertCustomer(removeCustomer(latest, gone.id), joined));
    // If b is dropped in favour of a while b is being received, the parent is handed a, or it
    // would go on with an id the archive no longer has.
    if (activeId === gone.id) onSelect(joined);
    // A bound record ends here: nothing is pushed and no remote copy is removed.
    if (joined.bound) return setPage({ mode: 'detail', customerId: joined.id });
    if (gone.remoteId) void removeRemoteQuietly(gone.remoteId, { into: joined.id });
    void showAndSend(joined);
  };
  // Asks the cloud to drop each name the record was filed under. With id c1, no remoteId and
  // alsoFiledAs holding x, these are c1 and x; with remoteId r1 they are r1 and x. None of the
  // calls is awaited, so the customer leaves the parent at once.
  const remove = ({ id, remoteId, alsoFiledAs = [] }: VirozaCustomer) => {
    void changeArchive((latest) => removeCustomer(latest, id));
    for (const name of [remoteId ?? id, ...alsoFiledAs]) void removeRemoteQuietly(name);
    void forgetLeftInquiry(id);
    onRemove(id);
  };

  return (
    <ConsoleSheet visible={visible} title={title} subtitle={subtitle} onClose={close}>
      {staffSheet}
      {page.mode !== 'list' && (
        <GhostBtn
          tone="mute"
          icon="chevron-back"
          label="返回客户列表"
          onPress={() => leave(() => setPage(LIST))}
          style={styles.back}
        />
      )}
      {page.mode === 'list' && (
        <CustomerList
          customers={customers}
          activeId={activeId}
          search={search}
          onSearch={setSearch}
          hint={isHintOver ? '' : cloud.hint}
          isSyncing={cloud.isBusy}
          onSync={sync}
          onShowAll={() => staffOnly(() => {})}
          onShowCode={() => setPage({ mode: 'auth' })}
          onAdd={() => {
            // The spread keeps isBusy, so a sync still running goes on showing as such.
            setCloud({ ...cloud, hint: '' });
            setPage({ mode: 'add', form: emptyForm() });
          }}
          onStart={(customer) => {
            // Whoever is started from the list was not opened for reading, so a grant that follows
            // must not complete an earlier customer's record.
            setKnownId(undefined);
            onSelect(customer);
            onStart(customer);
          }}
          onDetail={({ id }) => {
            setKnownId(id);
            setPage({ mode: 'detail', customerId: id });
          }}
        />
      )}
      {page.mode === 'add' && (
        <IntakePanel form={page.form} onForm={(form) => setPage({ mode: 'add', form })} onCommit={fileNew} />
      )}
      {page.mode === 'correct' && (
        <IntakePanel
          isKnown
          form={page.form}
          onForm={(form) => setPage({ mode: 'correct', form })}
          onCommit={correct}
        />
      )}
      {page.mode === 'auth' && (
        <GrantPanel
          scopes={scopes}
          onScopes={setScopes}
          knownName={find(knownId)?.name}
          onGranted={fileGranted}
        />
      )}
      {shown && (
        <CustomerDetail
          customer={shown}
          onStart={() => {
            onSelect(shown);
            onStart(shown);
          }}
          onReport={(report) => {
            onSelect(shown);
            onReport(shown, report);
          }}
          onCorrect={
            shown.bound ? undefined : () => staffOnly(() => setPage({ mode: 'correct', form: formOf(shown) }))
          }
          onCompare={
            twin &&
            (() =>
              staffOnly(() =>
                askIfSame([shown, twin], {
                  onSame: () => join([shown, twin]),
                  onOther: () => void changeArchive((latest) => keptApart(latest, shown, twin)),
                }),
              ))
          }
          onRemove={() => staffOnly(() => askToRemove(shown, () => remove(shown)))}
        />
      )}
    </ConsoleSheet>
  );
}

/**
 * Only the second button calls onConfirm; backing out leaves everything in place.
 */
const askToRemove = ({ name }: VirozaCustomer, onConfirm: () => void) =>
  showAlert(
    '移除客户',
    [
      `确定移除「${name}」的本地档案？已生成的报告也会一并删除。`,
      '分享出去的链接随即失效；断网时要等恢复联网，门店其他镜子也在联网后移除。客户自己存进手机的报告仍归客户。',
    ].join('\n'),
    [
      { text: '取消', style: 'cancel' },
      { text: '移除', style: 'destructive', onPress: onConfirm },
    ],
  );

const askToDiscard = (onConfirm: () => void, mode: Page['mode']) => {
  const [title, text] =
    mode === 'correct'
      ? ['放弃这次修改？', '还没有保存，档案会保持原样。']
      : ['放弃这次建档？', '还没有建档，已填写的内容不会保留。'];
  showAlert(title, text, [
    { text: '继续填写', style: 'cancel' },
    { text: '放弃', style: 'destructive', onPress: onConfirm },
  ]);
};

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', marginHorizontal: 22 * REACH, marginBottom: 14 * REACH },
});
