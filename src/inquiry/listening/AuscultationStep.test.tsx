import { screen } from '@testing-library/react-native';
import { renderScreen } from 'tests/renderScreen';

import { MicrophoneRefused } from '@/core/voice/voiceTakes';

import { AuscultationStep } from './AuscultationStep';
import type { VoiceMeasureRequest } from './wenDiagnosisApi';

jest.mock('expo-audio', () => ({ RecordingPresets: {} }));
const mockTakes = { start: jest.fn(async () => {}), stop: jest.fn(async () => null), level: () => -30 };
jest.mock('@/core/voice/useVoiceTakes', () => ({ useVoiceTakes: () => mockTakes }));

async function openStep() {
  const asked: VoiceMeasureRequest[] = [];
  const analyzeVoice = async (request: VoiceMeasureRequest) => {
    asked.push(request);
    return undefined;
  };
  const props = { analyzeVoice, onCollected: jest.fn(), onContinue: jest.fn(), onSkip: jest.fn() };
  const { press } = await renderScreen(<AuscultationStep {...props} />);
  return { asked, press, onCollected: props.onCollected };
}

test('what was recorded is sent again after a failure', async () => {
  const { asked, press, onCollected } = await openStep();
  await press('开始录制声音（8秒）');
  await press('提前结束并识别');
  await press('重试识别');
  await screen.findByText('声音识别服务暂忙，可重试或跳过闻诊');
  expect(asked).toHaveLength(2);
  expect(asked[1].recording).toEqual(asked[0].recording);
  expect(asked[1].recording?.durationSec).toBeGreaterThan(0);
  expect(onCollected).not.toHaveBeenCalled();
});

test('without a microphone nothing is analysed unless the user wants the answers to do', async () => {
  mockTakes.start.mockRejectedValueOnce(new MicrophoneRefused());
  const { asked, press } = await openStep();
  await press('开始录制声音（8秒）');
  await screen.findByText('需要麦克风权限');
  expect(asked).toEqual([]);
  await press('跳过录音直接问答');
  expect(asked).toMatchObject([{ recording: { durationSec: 0 } }]);
});
