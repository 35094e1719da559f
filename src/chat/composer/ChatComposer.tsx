import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AttachmentStrip } from '@/core/composer/AttachmentStrip';
import { choosePhotos } from '@/core/composer/choosePhotos';
import { ComposerBar, ComposerLine } from '@/core/composer/ComposerBar';
import { ComposerField } from '@/core/composer/ComposerField';
import { ConsultRow } from '@/core/composer/ConsultRow';
import { PlusPanel, type PlusAction } from '@/core/composer/PlusPanel';
import { usePendingImages } from '@/core/composer/usePendingImages';
import { useRaised } from '@/core/composer/useRaised';
import { showAlert } from '@/core/dialogs/showAlert';
import { comeBackTo } from '@/core/form/comeBackTo';
import type { FieldHandle } from '@/core/form/TextBox';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { ConsultChoice } from '@/core/profiles/useConsultChoice';
import { layersGone } from '@/core/screen/layers/leaving';

import { PhotoCamera } from '../camera/PhotoCamera';
import { useChatView } from '../chatView';
import { interviewerFor } from '../conversation/interviewerFor';
import { sendVirozaReply } from '../conversation/mirrorChat';
import { useConversation, useConversationState } from '../conversation/useConversation';
import { imageRefsOf } from '../opening/handOver';
import { RecordButton } from '../voice/RecordButton';

import { askForCamera } from './askForCamera';
import { SendButtons } from './SendButtons';
import { pickAndUploadFile } from './sendFile';
import { takeTypedWords } from './takeTypedWords';

const MOST_CHARACTERS = 2000;

type ChatComposerProps = {
  consult: ConsultChoice;
  /** Photos that a voice call has taken: a JSON list. */
  handedPhotos?: string;
};

/** Takes words, photos, files and speech. What is being written concerns nothing else on the screen. */
export function ChatComposer({ consult, handedPhotos }: ChatComposerProps) {
  const { t } = useSettings();
  const { bottom } = useSafeAreaInsets();
  const router = useSafeRouter();
  const conversation = useConversation();
  const view = useChatView();
  const isMirror = useConversationState((state) => state.isMirror);
  const input = useRef<FieldHandle>(null);
  const { isRaised, handleInputFocus, handleInputBlur } = useRaised(input);
  const photos = usePendingImages();
  const [text, setText] = useState('');
  const [isVoice, setIsVoice] = useState(false);
  const [isPanelOpen, setIsPanelOpen] = useState(false);
  const [isCameraOpen, setIsCameraOpen] = useState(false);

  const addPhotos = useEffectEvent(photos.add);
  useEffect(() => addPhotos(imageRefsOf(handedPhotos)), [handedPhotos]);
  useEffect(
    () =>
      view.subscribe(({ draft }, before) => {
        if (!draft || draft === before.draft) return;
        setText(draft.text);
        // The menu gives the focus back to where it was when it has left.
        void layersGone().then(() => input.current?.focus());
      }),
    [view],
  );

  const submitInput = () => {
    const words = text.trim();
    const { id, isMirrorReplying } = conversation.getState();
    const asks = interviewerFor(conversation, words);
    const isForAssistant = !isMirror && !asks;
    if (isForAssistant && photos.isUploading) return showAlert(t('提示'), t('图片识别中，请稍候再发送'));
    if (!words && !(isForAssistant && photos.ready.length)) return;
    if (isMirror && (!id || isMirrorReplying)) return;

    setText('');
    input.current?.blur();
    comeBackTo(input.current);
    if (isMirror) return void sendVirozaReply(conversation, words);
    if (asks) return asks(words);
    photos.clear();
    takeTypedWords(conversation, view, { text: words, images: photos.ready });
  };

  const changeText = (next: string) => {
    setText(next);
    if (next.trim()) setIsPanelOpen(false);
  };
  const showPanel = (isOpen: boolean) => {
    input.current?.blur();
    setIsPanelOpen(isOpen);
  };

  const { profile } = consult;
  const place = () => {
    const { id } = conversation.getState();
    return { profile, ...(id && { conversationId: id }) };
  };
  const addFromAlbum = async () => (await choosePhotos()).forEach(photos.upload);
  const openInAppCamera = async () => setIsCameraOpen(await askForCamera());
  const actions: Record<PlusAction, () => unknown> = {
    camera: openInAppCamera,
    album: addFromAlbum,
    file: () => pickAndUploadFile(conversation),
    phone: () => router.push('/voice-call', place()),
  };
  const runPlusAction = (action: PlusAction) => {
    setIsPanelOpen(false);
    void actions[action]();
  };
  const pickPerson = () => {
    void consult.refresh();
    view.open({ kind: 'consult' });
  };
  const openArchive = () => {
    input.current?.blur();
    router.push('/life-archive');
  };

  const isPanelShown = isPanelOpen && !isRaised;
  return (
    <View style={{ paddingBottom: isRaised ? 10 : Math.max(bottom, 14) }}>
      <ComposerBar
        isRaised={isRaised}
        onCamera={isRaised || isPanelShown ? undefined : () => router.push('/camera', place())}
      >
        {photos.images.length > 0 && (
          <AttachmentStrip images={photos.images} onRemove={photos.remove} onAdd={() => showPanel(true)} />
        )}
        <ComposerLine isVoice={isVoice} onVoice={setIsVoice}>
          {isVoice ? (
            <RecordButton />
          ) : (
            <ComposerField
              ref={input}
              value={text}
              maxLength={MOST_CHARACTERS}
              placeholder={t(
                isMirror ? '和魔镜说点什么…' : consult.chosen ? '回答将结合个性化信息...' : '发消息或语音',
              )}
              isRaised={isRaised}
              onChangeText={changeText}
              onFocus={() => {
                setIsPanelOpen(false);
                handleInputFocus();
              }}
              onBlur={handleInputBlur}
            />
          )}
          <SendButtons
            canSend={text.trim() !== '' || photos.ready.length > 0}
            isPanelShown={isPanelShown}
            onSend={submitInput}
            onPanel={showPanel}
          />
        </ComposerLine>
        {isRaised && <ConsultRow chosen={consult.chosen} onPick={pickPerson} onArchive={openArchive} />}
        {isPanelShown && (
          <PlusPanel
            photos={photos.recent}
            noPhotos={t('发送过的图片会显示在这里，点击可再次发送')}
            onAction={runPlusAction}
            onPhoto={(uri) => {
              setIsPanelOpen(false);
              void photos.upload(uri);
            }}
          />
        )}
      </ComposerBar>
      <PhotoCamera
        open={isCameraOpen}
        onClose={() => setIsCameraOpen(false)}
        onPhoto={(uri) => {
          setIsCameraOpen(false);
          void photos.upload(uri);
        }}
        onAlbum={() => {
          setIsCameraOpen(false);
          void addFromAlbum();
        }}
      />
    </View>
  );
}
