import { StageButton } from './StageButton';

export type VoiceSwitch = { isOn: boolean; toggle: () => void };

/** Whether the mirror speaks. */
export const VoiceButton = ({ isOn, toggle }: VoiceSwitch) => (
  <StageButton
    icon={isOn ? 'volume-high-outline' : 'volume-mute-outline'}
    label={isOn ? '语音开' : '语音关'}
    tone={isOn ? 'green' : 'gold'}
    onPress={toggle}
  />
);
