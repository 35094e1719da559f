/*
 * Shows the kept genetic record and lets the user enter or replace it by hand, from a file or from
 * a photo. The screen loads the record and hands it to the page, which calls `useGeneticForm` once
 * and shares its state among the tiles, the progress bar and the form. A successful reading or the
 * manual tile opens the form, and saving or closing hides it again. The form is mounted just while
 * it is open; what was typed lives in the hook, not in the form. Remote flags decide whether the
 * camera is offered and what the texts promise.
 */
import { useRef, type ComponentRef } from 'react';
import { ActivityIndicator, StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Announced } from '@/core/screen/Announced';
import { Button } from '@/core/screen/Button';
import { KeyboardAwareScrollView } from '@/core/screen/frame/keyboard';
import { Icon, type IconName } from '@/core/screen/Icon';
import { IconButton } from '@/core/screen/IconButton';
import { Loaded } from '@/core/screen/Loaded';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Pane } from '@/core/screen/Pane';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { bracketed } from '@/i18n/joined';

import { GENETIC, isEntered, type GeneticRecord } from './geneticApi';
import { GENETIC_FIELDS } from './geneticRecord';
import { useGeneticForm } from './useGeneticForm';

/** The user's genetic data: as they are kept, and three ways to enter them. */
export function LifeArchiveGeneticCardScreen() {
  // A null record is a normal answer here, not a failure: the page then shows its empty state and
  // offers a first entry instead of an update.
  const { t } = useSettings();
  const genetic = useResource(GENETIC);
  return (
    <Screen scrollable>
      <PageHeader title={t('基因数据')} />
      <Loaded resource={genetic}>{(record) => <GeneticPage record={record} />}</Loaded>
    </Screen>
  );
}

/**
 * The hook has to be called here, above both the tiles and the form, because a tile starts the
 * reading that fills the form.
 */
function GeneticPage({ record }: { record: GeneticRecord | null }) {
  const { palette, t } = useSettings();
  const { flag } = useRemoteConfig();
  // Without this flag the camera tile is not rendered, and the file tile speaks of Word and text
  // reports alone.
  const isRead = flag('READS_PHOTOS', true);
  // `running` names the source being read, so one tile shows the spinner while both reading tiles
  // are disabled. Its bar is separate from the form, which may still be closed at that time.
  const form = useGeneticForm(record);
  const { isOpen, running } = form;
  const scroller = useRef<ComponentRef<typeof KeyboardAwareScrollView>>(null);
  // `top` is measured by the form's own layout, which is relative to its parent. It fits as a
  // scroll position because the form is a direct child of the scroller; wrapped in another view,
  // it would scroll to the wrong place. A form at 480 scrolls the page to 468, which leaves a gap
  // of 12 above it.
  const showForm = (top: number) => scroller.current?.scrollTo({ y: top - 12, animated: true });
  return (
    <KeyboardAwareScrollView
      ref={scroller}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={page.column}
    >
      <KeptRecord record={record} />
      <Pane>
        <Text role="heading" weight="700">
          {t(isEntered(record) ? '更新数据' : '录入数据')}
        </Text>
        <View style={styles.tiles}>
          <Tile
            icon="create-outline"
            title={t('手动输入')}
            text={t('逐项填写报告字段')}
            onPress={form.handleManual}
          />
          <Tile
            icon="document-text-outline"
            title={t('文件识别')}
            text={t(isRead ? '图片/PDF/Word 报告' : 'Word 或文本报告')}
            isRunning={running === 'file'}
            disabled={!!running}
            onPress={() => form.recognize('file')}
          />
          {isRead && (
            <Tile
              icon="camera-outline"
              title={t('拍照识别')}
              text={t('拍摄报告自动提取')}
              isRunning={running === 'camera'}
              disabled={!!running}
              onPress={() => form.recognize('camera')}
            />
          )}
        </View>
        {running && (
          <View style={[styles.bar, { backgroundColor: palette.primaryLight }]}>
            <ActivityIndicator size="small" color={palette.primary} />
            <Announced size="detail" tone="primaryDeep" style={styles.fill}>
              {t('AI 正在识别报告内容，请稍候…')}
            </Announced>
          </View>
        )}
      </Pane>
      {isOpen && <GeneticForm {...form} onShown={showForm} />}
      <View style={styles.tip}>
        <Icon name="information-circle-outline" size={16} tone="sub" />
        <Text size="note" tone="sub" style={styles.fill}>
          {t(
            flag('HEEDS_GENES', true)
              ? '基因数据保存后，将同步至生命档案·天文运气「基因数据」卡片，并参与体质关联分析与个性化调养建议生成。'
              : '基因数据只留存在生命档案·天文运气「基因数据」卡片里，不参与体质判断和调养建议。',
          )}
        </Text>
      </View>
    </KeyboardAwareScrollView>
  );
}

/**
 * The fields come in the order of `GENETIC_FIELDS`, and blank ones are filtered out before the
 * rows are numbered. So `index > 0` refers to the rows that are shown, and the first of them has
 * no line above it even when earlier fields are empty.
 */
function KeptRecord({ record }: { record: GeneticRecord | null }) {
  const { palette, t } = useSettings();
  // This flag also words the tip at the foot of the page. The two texts have to agree on whether
  // genetic data feed the analysis, so both must follow the same flag.
  const heedsGenes = useRemoteConfig().flag('HEEDS_GENES', true);
  // A record whose source is not "user" is treated like none at all, even if it has texts. The
  // check also narrows the type, so the rows can read `record[key]` without asking for null again.
  const isKept = isEntered(record);
  return (
    <Pane>
      <View style={styles.head}>
        <Text role="heading" weight="700" style={styles.fill}>
          {t('当前基因档案')}
        </Text>
        <View style={[styles.badge, { backgroundColor: isKept ? `${palette.safe}1F` : palette.bg }]}>
          <Text size="note" weight="600" tone={isKept ? 'safe' : 'sub'}>
            {t(isKept ? '已录入' : '未录入')}
          </Text>
        </View>
      </View>
      {isKept ? (
        <View>
          {GENETIC_FIELDS.filter(({ key }) => record[key]).map(({ key, label }, index) => (
            <View
              key={key}
              style={[styles.fact, index > 0 && [styles.ruled, { borderColor: palette.border }]]}
            >
              <Text size="detail" tone="sub" style={styles.label}>
                {t(label)}
              </Text>
              <Text size="body" style={styles.fill}>
                {t(record[key])}
              </Text>
            </View>
          ))}
        </View>
      ) : (
        <View style={styles.empty}>
          <Icon name="document-text-outline" size={34} tone="dim" />
          <Text weight="600">{t('尚未录入基因数据')}</Text>
          <Text size="detail" tone="sub" style={styles.centred}>
            {heedsGenes
              ? `${t('通过下方任一方式录入基因/体质检测报告，')}\n${t('生命档案各维度将自动关联分析')}`
              : t('可以从下面录入基因或体质检测报告。')}
          </Text>
        </View>
      )}
    </Pane>
  );
}

/**
 * The texts arrive already translated; the tile puts them on screen as they are.
 */
type TileProps = {
  icon: IconName;
  title: string;
  text: string;
  /**
   * Set for the one tile whose source is being read, while `disabled` is set for both reading
   * tiles.
   */
  isRunning?: boolean;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * With a basis of 0 and `flexGrow: 1` the tiles share one row, be they two or three. A basis of
 * 100% fills a line by itself, and `flexWrap` in `tiles` then moves the next one down.
 */
function Tile({ icon, title, text, isRunning = false, disabled, onPress }: TileProps) {
  const { palette, isLargeType } = useSettings();
  // In large type they stand one below the other.
  const flexBasis = isLargeType ? '100%' : 0;
  return (
    <Touch
      aria-busy={isRunning}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, { flexBasis, backgroundColor: palette.primaryLight }]}
    >
      {isRunning ? (
        <ActivityIndicator color={palette.primary} style={styles.icon} />
      ) : (
        <Icon name={icon} size={26} tone="primary" />
      )}
      <Text size="body" weight="700" style={styles.centred}>
        {title}
      </Text>
      <Text size="mark" tone="sub" style={styles.centred}>
        {text}
      </Text>
    </Touch>
  );
}

/**
 * Taken from what the hook returns, so a renamed or changed member shows up here as a type error.
 */
type GeneticFormProps = Pick<
  ReturnType<typeof useGeneticForm>,
  'values' | 'change' | 'reading' | 'isSaving' | 'handleSave' | 'close'
> & {
  /** It has come up below what was on screen, that far from the page's top. */
  onShown: (top: number) => void;
};

/**
 * The inputs are built from `GENETIC_FIELDS`, and each one reports just its own key to `change`.
 * Optional fields say so in their label, and long ones get three lines. The notice on top appears
 * when the values came from a report, and is gone after the manual tile has cleared the reading.
 */
function GeneticForm({ values, change, reading, isSaving, handleSave, close, onShown }: GeneticFormProps) {
  const { palette, t } = useSettings();
  // A ref and not state, since noting it needs no new render. It starts afresh with each mount, so
  // a form that is closed and opened again is scrolled to again.
  const isShown = useRef(false);
  // Layout is reported again whenever the form moves or changes size, for instance when the notice
  // above the fields appears. Without the check the page would jump back to the form's top while
  // the user is further down in it.
  const show = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!isShown.current) onShown(nativeEvent.layout.y);
    isShown.current = true;
  };
  return (
    <View onLayout={show} style={styles.form}>
      {reading && (
        <View style={[styles.bar, { backgroundColor: palette.primaryLight }]}>
          <Icon name="sparkles" size={16} tone="primary" />
          <Announced size="detail" tone="primaryDeep" style={styles.fill}>
            {`${t('已从「')}${reading.fileName}${t('」识别出 ')}${reading.count}${t(' 项字段，请核对确认后保存')}`}
          </Announced>
        </View>
      )}
      <Pane>
        <View style={styles.head}>
          <Text role="heading" weight="700" style={styles.fill}>
            {t('基因数据表单')}
          </Text>
          <IconButton icon="close" label={t('关闭')} onPress={close} />
        </View>
        {GENETIC_FIELDS.map(({ key, label, placeholder, isRequired, isLong }) => (
          <Field
            key={key}
            required={isRequired}
            label={isRequired ? t(label) : bracketed(t, t(label), t('选填'))}
            placeholder={t(placeholder)}
            multiline={isLong}
            numberOfLines={isLong ? 3 : undefined}
            value={values[key]}
            onChangeText={(text) => change({ [key]: text })}
          />
        ))}
        <Button label={t(isSaving ? '保存中…' : '核对无误，保存')} disabled={isSaving} onPress={handleSave} />
      </Pane>
    </View>
  );
}

/**
 * `head`, `fill` and `bar` serve several components here, so a change to one of them shows in more
 * than one place.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  centred: { textAlign: 'center' },
  badge: { paddingVertical: 3, paddingHorizontal: 10, borderRadius: 12 },
  fact: { flexDirection: 'row', gap: 12, paddingVertical: 9 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  label: { width: '38%' },
  form: { gap: 16 },
  empty: { alignItems: 'center', gap: 6, paddingVertical: 12 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 4,
    paddingVertical: 14,
    paddingHorizontal: 6,
    borderRadius: 16,
  },
  icon: { height: 34 },
  bar: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 12, borderRadius: 14 },
  tip: { flexDirection: 'row', gap: 8, paddingHorizontal: 6 },
});
