import type { CameraView } from 'expo-camera';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';

import { useRemoteConfig } from '@/core/config/RemoteConfigProvider';
import { showAlert } from '@/core/dialogs/showAlert';
import { readQrCodes, type ScannedCode } from '@/core/images/readCodes';
import { readablePictures } from '@/core/images/readablePictures';
import { recognise, type ScanResult } from '@/core/images/recognise';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { writtenByApp } from '@/core/navigation/writtenByApp';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused } from '@/core/requests/callServer';
import { useIsShown } from '@/core/screen/presence/useIsShown';
import { useAuth } from '@/core/session/AuthProvider';

import { dispatchOf } from './dispatchOf';
import { questionAbout, textCardOf } from './resultWords';
import { useCodeRequests, type Invitation } from './useCodeRequests';

const IDLE_MS = 45_000;

type Picture = { uri: string; width?: number; height?: number };

/** From what the camera sees to the screen, the question or the card that it leads to. */
export function useScanner() {
  const { t } = useSettings();
  const { isAuthenticated } = useAuth();
  const signsInWeb = useRemoteConfig().flag('SIGNS_IN_WEB', true);
  const router = useSafeRouter();
  // The camera tells of a code again before anything is drawn anew.
  const isWatching = useRef(true);
  const [phase, setPhase] = useState<'scanning' | 'paused' | 'handling'>('scanning');
  const [invitation, setInvitation] = useState<Invitation>();
  const [result, setResult] = useState<ScanResult>();
  const [photo, setPhoto] = useState<string>();
  const [isBusy, setIsBusy] = useState(false);
  const isShown = useIsShown();

  const enter = useCallback((next: typeof phase) => {
    isWatching.current = next === 'scanning';
    setPhase(next);
  }, []);
  const resume = useCallback(() => enter('scanning'), [enter]);
  useFocusEffect(resume);
  useEffect(() => {
    if (phase !== 'scanning') return;
    const idle = setTimeout(() => enter('paused'), IDLE_MS);
    return () => clearTimeout(idle);
  }, [phase, enter]);

  const requests = useCodeRequests(resume);

  const handleBarCodeScanned = (code: ScannedCode) => {
    enter('handling');
    const dispatch = dispatchOf(code.data);
    switch (dispatch.to) {
      case 'screen':
        return router.push(dispatch.path, dispatch.params);
      case 'family':
        if (!isAuthenticated) return askToSignIn();
        return void requests.familyBehind(dispatch.inviterId).then(setInvitation);
      case 'old-invitation':
        return showAlert(
          t('邀请码版本过旧'),
          t(
            '该邀请二维码由旧版本生成，无法识别邀请人身份。请让对方将澄岚 App 更新到最新版本后重新生成邀请码。',
          ),
          [{ text: t('好的'), onPress: resume }],
        );
      case 'sign-in':
        // Where no web version gives such codes, it is a text like any other.
        return signsInWeb ? requests.askToSignInOnWeb(code.data) : setResult(textCardOf(t, code));
      case 'device':
        return requests.askToAddDevice(code.data);
      case 'card':
        return setResult(textCardOf(t, code));
      case 'nothing':
        return resume();
    }
  };

  const askToSignIn = () =>
    showAlert(t('请先登录'), t('登录后即可加入对方的家庭健康档案，请先登录澄岚账号'), [
      { text: t('取消'), style: 'cancel', onPress: resume },
      { text: t('去登录'), onPress: () => router.push('/login') },
    ]);

  const join = async (relation: string) => {
    if (!invitation) return;
    await requests.handleFamilyInvite(invitation.code, relation, () => setInvitation(undefined));
  };

  /** Sends a picture to be recognised; without a result the camera looks on. */
  const recognizeImage = async ({ uri, width = 0, height = 0 }: Picture) => {
    setPhoto(uri);
    try {
      const seen = await recognise({ uri, mode: 'auto', shortEdge: Math.min(width, height) });
      if (!isShown()) return;
      if (seen) return setResult(seen);
      showAlert(t('识别失败'), t('无法识别图片内容'));
    } catch (error) {
      // Whoever has left is asked for no better photo.
      if (!isShown()) return;
      if (isRefused(error)) showAlert(t('识别失败'), error.reason ?? t('无法识别图片内容'));
      else showAlert(t('错误'), t('识别请求失败'));
    }
    closeCard();
  };

  const working = async (work: () => Promise<void>, failure: string) => {
    if (isBusy) return;
    setIsBusy(true);
    enter('handling');
    try {
      await work();
    } catch (error) {
      console.error(error);
      showAlert(t('错误'), failure);
      resume();
    }
    setIsBusy(false);
  };

  const takePicture = (camera: CameraView | null) =>
    working(async () => {
      const picture = await camera?.takePictureAsync({ quality: 0.8 });
      if (picture?.uri) await recognizeImage(picture);
      else resume();
    }, t('拍照失败'));

  const pickImageFromLibraryUnified = async () => {
    const [picture] = await readablePictures(() =>
      launchImageLibraryAsync({ mediaTypes: 'images', quality: 0.9 }),
    );
    if (!picture) return;
    await working(async () => {
      const [code] = await readQrCodes(picture.uri);
      if (code) handleBarCodeScanned(code);
      else await recognizeImage(picture);
    }, t('图片识别失败'));
  };

  const closeCard = () => {
    setResult(undefined);
    setPhoto(undefined);
    resume();
  };

  const askAssistant = (about: ScanResult) => {
    setResult(undefined);
    setPhoto(undefined);
    router.push('/chat', { message: writtenByApp(questionAbout(t, about)) });
  };

  return {
    phase,
    resume,
    photo,
    result,
    isBusy,
    /** The camera has seen a code. */
    scan: (code: ScannedCode) => {
      if (isWatching.current) handleBarCodeScanned(code);
    },
    takePicture,
    pickImageFromLibraryUnified,
    closeCard,
    askAssistant,
    invitation: {
      inviterName: invitation?.inviterName,
      isJoining: requests.isJoining,
      join,
      cancel: () => {
        setInvitation(undefined);
        resume();
      },
    },
  };
}

export type Scanner = ReturnType<typeof useScanner>;
