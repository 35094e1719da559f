import { useFocusEffect } from 'expo-router';
import { useCallback, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { latePart } from '@/core/screen/latePart';
import { showAlert } from '@/core/dialogs/showAlert';
import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';

import { OnceOpened } from '../OnceOpened';
import type { ConsultChoice } from '../useConsultChoice';

import { BarButton } from './BarButton';
import { ConsultRow } from './ConsultRow';
import { messageHandover } from './handover';
import type { VoiceHoldState } from './HoldToTalk';
import { KeyboardGlyph } from './KeyboardGlyph';
import { MessageField, type FieldHandle } from './MessageField';
import { choosePhotos, takePhoto } from './pickPhotos';
import type { ExpandAction } from './PlusPanel';
import { uploadHomeFile } from './uploadHomeFile';
import { useFrameEvent } from './useFrameEvent';
import { useHomeImages } from './useHomeImages';
import { useRaised } from './useRaised';

const AttachmentStrip = latePart(async () => (await import('./AttachmentStrip')).AttachmentStrip);
const ConsultPicker = latePart(async () => (await import('./ConsultPicker')).ConsultPicker);
const HoldToTalk = latePart(async () => (await import('./HoldToTalk')).HoldToTalk);
const MessageEditor = latePart(async () => (await import('./MessageEditor')).MessageEditor);
const PlusPanel = latePart(async () => (await import('./PlusPanel')).PlusPanel);
const VoicePulseOverlay = latePart(async () => (await import('./VoicePulseOverlay')).VoicePulseOverlay);
const WorkVeil = latePart(async () => (await import('./WorkVeil')).WorkVeil);

/** The tab bar floats over the screens. */
const TAB_BAR_HEIGHT = 60;

type ComposerProps = {
  consult: ConsultChoice;
  isPanelOpen: boolean;
  onPanel: (isOpen: boolean) => void;
  /** Stands above the bar. */
  children: ReactNode;
};

/** Takes a question in any form and hands it to the conversation. */
export function Composer({ consult, isPanelOpen, onPanel, children }: ComposerProps) {
  const { palette, isDark, t } = useSettings();
  const router = useSafeRouter();
  const { bottom } = useSafeAreaInsets();
  const input = useRef<FieldHandle>(null);
  const { isRaised, handleInputFocus, handleInputBlur } = useRaised(input);
  const photos = useHomeImages();
  const [text, setText] = useState('');
  const [isVoice, setIsVoice] = useState(false);
  const [hold, setHold] = useState<VoiceHoldState>('idle');
  const [progress, setProgress] = useState<string>();
  const [layer, setLayer] = useState<'editor' | 'picker'>();

  const isRecording = hold !== 'idle';
  const isPanelShown = isPanelOpen && !isRaised;
  useFrameEvent('keyboardVisible', isRaised || isPanelOpen);
  useFrameEvent('recordingVisible', isRecording);
  useFocusEffect(
    useCallback(
      () => () => {
        input.current?.blur();
        onPanel(false);
      },
      [onPanel],
    ),
  );

  const { profile } = consult;
  const openChat = (params: ChatRouteParams) => router.push('/chat', params);

  const sendComposerMessage = () => {
    if (photos.isUploading) return showAlert(t('提示'), t('图片识别中，请稍候再发送'));
    const params = messageHandover({ text, images: photos.ready, profile });
    if (!params) return;
    setText('');
    photos.clear();
    input.current?.blur();
    openChat(params);
  };

  const changeText = (next: string) => {
    setText(next);
    if (next.trim()) onPanel(false);
  };
  const showPanel = (isOpen: boolean) => {
    input.current?.blur();
    onPanel(isOpen);
  };
  const pickPerson = () => {
    void consult.refresh();
    setLayer('picker');
  };
  const returnToField = () => {
    setLayer(undefined);
    // Once the layer has let go of the focus.
    setTimeout(() => input.current?.focus(), 100);
  };

  const addPhotos = (uris: string[]) => uris.forEach(photos.uploadHomeImage);
  const actions: Record<ExpandAction, () => unknown> = {
    camera: async () => addPhotos(await takePhoto()),
    album: async () => addPhotos(await choosePhotos()),
    file: async () => {
      const params = await uploadHomeFile({ profile, onProgress: setProgress });
      if (params) openChat(params);
    },
    phone: () => router.push('/voice-call', { profile }),
  };
  const runExpandAction = (action: ExpandAction) => {
    onPanel(false);
    void actions[action]();
  };

  const canSend = text.trim() !== '' || photos.ready.length > 0;
  const roomBelow = isRaised ? 10 : isRecording || isPanelOpen ? bottom + 12 : bottom + TAB_BAR_HEIGHT;
  return (
    <View style={{ paddingBottom: roomBelow }}>
      {children}
      <View style={styles.row}>
        <View
          style={[
            styles.bar,
            {
              backgroundColor: hexToRgba(palette.card, isDark ? 0.92 : 0.96),
              borderColor: isRaised ? hexToRgba(palette.primary, 0.45) : isDark ? palette.border : '#FFFFFF',
            },
          ]}
        >
          {photos.images.length > 0 && (
            <AttachmentStrip images={photos.images} onRemove={photos.remove} onAdd={() => showPanel(true)} />
          )}
          <View style={styles.line}>
            <BarButton
              label={isVoice ? t('切换到文字输入') : t('切换到语音输入')}
              onPress={() => setIsVoice(!isVoice)}
            >
              {isVoice ? <KeyboardGlyph /> : <Icon name="mic-outline" size={24} />}
            </BarButton>
            {isVoice ? (
              <HoldToTalk
                hold={hold}
                onHold={setHold}
                profile={profile}
                onSend={openChat}
                onProgress={setProgress}
              />
            ) : (
              <MessageField
                ref={input}
                text={text}
                isRaised={isRaised}
                onChangeText={changeText}
                onFocus={handleInputFocus}
                onBlur={handleInputBlur}
                onExpand={() => setLayer('editor')}
              />
            )}
            {canSend ? (
              <BarButton label={t('发送')} isFilled onPress={sendComposerMessage}>
                <Icon name="arrow-up" size={20} color="#FFFFFF" />
              </BarButton>
            ) : (
              <BarButton label={t('更多')} onPress={() => showPanel(!isPanelShown)}>
                <Icon name={isPanelShown ? 'close' : 'add'} size={26} />
              </BarButton>
            )}
          </View>
          {isRaised && <ConsultRow chosen={consult.chosen} onPick={pickPerson} />}
          {isPanelShown && (
            <PlusPanel
              onAction={runExpandAction}
              onPhoto={(uri) => {
                onPanel(false);
                void photos.uploadHomeImage(uri);
              }}
            />
          )}
        </View>
        {!isRaised && !isPanelShown && (
          <View style={styles.beside}>
            <BarButton label={t('拍照识别')} onPress={() => router.push('/camera')}>
              <Icon name="camera-outline" size={25} />
            </BarButton>
          </View>
        )}
      </View>

      <OnceOpened open={isRecording}>
        {isRecording && <VoicePulseOverlay isCancel={hold === 'cancel'} />}
      </OnceOpened>
      <OnceOpened open={!!progress}>{progress && <WorkVeil text={progress} />}</OnceOpened>
      <OnceOpened open={layer === 'picker'}>
        <ConsultPicker open={layer === 'picker'} consult={consult} onClose={returnToField} />
      </OnceOpened>
      <OnceOpened open={layer === 'editor'}>
        <MessageEditor
          open={layer === 'editor'}
          text={text}
          onChangeText={changeText}
          onSend={() => {
            setLayer(undefined);
            sendComposerMessage();
          }}
          onClose={returnToField}
        />
      </OnceOpened>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 4,
    paddingStart: 16,
    paddingEnd: 10,
  },
  bar: {
    flex: 1,
    minWidth: 0,
    padding: 4,
    borderRadius: 27,
    borderWidth: 1,
    boxShadow: '0 8px 30px rgba(60, 34, 140, 0.12)',
  },
  line: { flexDirection: 'row', alignItems: 'flex-end' },
  beside: { paddingVertical: 5 },
});
