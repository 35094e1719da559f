import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { BarButton } from '@/core/composer/BarButton';
import { choosePhotos } from '@/core/composer/choosePhotos';
import { ComposerBar, ComposerLine } from '@/core/composer/ComposerBar';
import type { FieldHandle } from '@/core/form/TextBox';
import { ConsultRow } from '@/core/composer/ConsultRow';
import type { PlusAction } from '@/core/composer/PlusPanel';
import { chooseFile, uploadFile } from '@/core/composer/sentFile';
import { tellUploadFailure } from '@/core/composer/tellUploadFailure';
import { usePendingImages } from '@/core/composer/usePendingImages';
import { useRaised } from '@/core/composer/useRaised';
import { showAlert } from '@/core/dialogs/showAlert';
import { takeLeftPhoto } from '@/core/images/leftPhoto';
import type { ChatRouteParams } from '@/core/navigation/chatRoute';
import { prepareScreen } from '@/core/navigation/prepareScreen';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { ConsultChoice } from '@/core/profiles/useConsultChoice';
import { backgroundPart, latePart } from '@/core/screen/frame/latePart';
import { Icon } from '@/core/screen/Icon';
import { layersGone } from '@/core/screen/layers/leaving';
import { WHITE } from '@/core/theme/tokens';
import type { HoldState } from '@/core/voice/HoldArea';

import { fileHandover, messageHandover, voiceHandover } from './handover';
import { MessageField } from './MessageField';
import { takePhoto } from './takePhoto';
import { useFrameEvent } from './useFrameEvent';

const AlbumPanel = latePart(async () => (await import('./AlbumPanel')).AlbumPanel);
const AttachmentStrip = latePart(
  async () => (await import('@/core/composer/AttachmentStrip')).AttachmentStrip,
);
const ConsultPicker = latePart(async () => (await import('./HomeConsultPicker')).HomeConsultPicker);
const HoldToTalk = latePart(async () => (await import('./HoldToTalk')).HoldToTalk);
const MessageEditor = latePart(async () => (await import('./MessageEditor')).MessageEditor);
const VoicePulseOverlay = backgroundPart(
  async () => (await import('@/core/voice/VoicePulseOverlay')).VoicePulseOverlay,
);
const WorkVeil = backgroundPart(async () => (await import('./WorkVeil')).WorkVeil);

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
  const { t } = useSettings();
  const router = useSafeRouter();
  const { bottom } = useSafeAreaInsets();
  const input = useRef<FieldHandle>(null);
  const { isRaised, handleInputFocus, handleInputBlur } = useRaised(input);
  const photos = usePendingImages();
  const [text, setText] = useState('');
  const [isVoice, setIsVoice] = useState(false);
  const [hold, setHold] = useState<HoldState>('idle');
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
        setHold('idle');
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
    // Where the conversation's code does not arrive, whoever comes back finds what they wrote.
    prepareScreen('/chat').catch(() => {
      setText(text);
      photos.add(photos.ready);
    });
  };

  const attachLeft = useEffectEvent(photos.upload);
  useEffect(() => void takeLeftPhoto().then((uri) => (uri ? attachLeft(uri) : undefined)), []);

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
    void layersGone().then(() => input.current?.focus());
  };

  const actions: Record<PlusAction, () => unknown> = {
    camera: async () => {
      const uri = await takePhoto();
      if (uri) await photos.upload(uri);
    },
    album: async () => (await choosePhotos()).forEach(photos.upload),
    file: async () => {
      const file = await chooseFile();
      if (!file) return;
      setProgress(t('文件上传中…'));
      try {
        openChat(fileHandover(await uploadFile(file), profile));
      } catch (error) {
        tellUploadFailure('file', error);
      } finally {
        setProgress(undefined);
      }
    },
    phone: () => router.push('/voice-call', { profile }),
  };
  const runExpandAction = (action: PlusAction) => {
    onPanel(false);
    void actions[action]();
  };

  const canSend = text.trim() !== '' || photos.ready.length > 0;
  const roomBelow = isRaised ? 10 : isRecording || isPanelOpen ? bottom + 12 : bottom + TAB_BAR_HEIGHT;
  return (
    <View style={{ paddingBottom: roomBelow }}>
      {children}
      <ComposerBar
        isRaised={isRaised}
        onCamera={isRaised || isPanelShown ? undefined : () => router.push('/camera')}
      >
        {photos.images.length > 0 && (
          <AttachmentStrip images={photos.images} onRemove={photos.remove} onAdd={() => showPanel(true)} />
        )}
        <ComposerLine isVoice={isVoice} onVoice={setIsVoice}>
          {isVoice ? (
            <HoldToTalk
              hold={hold}
              onHold={setHold}
              onSend={(spoken) => openChat(voiceHandover(spoken, profile))}
              onProgress={setProgress}
            />
          ) : (
            <MessageField
              ref={input}
              value={text}
              placeholder={t('发消息或语音')}
              isRaised={isRaised}
              onChangeText={changeText}
              onFocus={handleInputFocus}
              onBlur={handleInputBlur}
              onExpand={() => setLayer('editor')}
            />
          )}
          {canSend ? (
            <BarButton label={t('发送')} isFilled onPress={sendComposerMessage}>
              <Icon name="arrow-up" size={20} color={WHITE} />
            </BarButton>
          ) : (
            <BarButton label={t('更多')} onPress={() => showPanel(!isPanelShown)}>
              <Icon name={isPanelShown ? 'close' : 'add'} size={26} />
            </BarButton>
          )}
        </ComposerLine>
        {isRaised && (
          <ConsultRow
            chosen={consult.chosen}
            onPick={pickPerson}
            onArchive={() => showAlert(t('查看档案'), t('档案详情功能即将上线'))}
          />
        )}
        {isPanelShown && (
          <AlbumPanel
            onAction={runExpandAction}
            onPhoto={(uri) => {
              onPanel(false);
              void photos.upload(uri);
            }}
          />
        )}
      </ComposerBar>

      {hold !== 'idle' && <VoicePulseOverlay hold={hold} />}
      <WorkVeil text={progress} />
      <ConsultPicker open={layer === 'picker'} consult={consult} onClose={returnToField} />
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
    </View>
  );
}
