import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { shichen } from '@/almanac/doubleHours';
import { currentTerm } from '@/almanac/solarTerms';
import { GhostBtn } from '@/store/kit/buttons';

import { confirmLoss } from '../session/confirmLoss';
import type { InquiryState } from '../session/inquiryState';
import type { CustomerSession } from '../session/useCustomerSession';
import { InterviewPanel } from './InterviewPanel';
import { PhotoRing } from './PhotoRing';
import { Scene } from './Scene';
import { VisionOverlay } from './VisionOverlay';
import type { VoiceSwitch } from './VoiceButton';

type SessionOverlayProps = {
  session: CustomerSession;
  voice: VoiceSwitch;
  /** Opens the place where staff log the mirror in. */
  onLogin: () => void;
};

/** What the customer sees of their session, over the stage. */
export function SessionOverlay({ session, voice, onLogin }: SessionOverlayProps) {
  const { customer, inquiry, progress } = session;
  if (!customer || !inquiry || !progress) return null;
  const { failure, vision, pending, confidence } = progress;
  if (failure) {
    return (
      <Scene title={failure.hint} text="照片和回答都还在，处理好以后从这一步继续。">
        {failure.needsLogin && (
          <GhostBtn icon="storefront-outline" label="去登录门店" tone="gold" onPress={onLogin} />
        )}
        <GhostBtn
          icon="refresh-outline"
          label="重新开始这一轮"
          tone="mute"
          onPress={() => confirmLoss('重新开始这一轮？', () => session.start(customer))}
        />
      </Scene>
    );
  }
  if (vision) return <VisionOverlay {...{ inquiry, progress, vision, voice }} />;
  if (pending) {
    const key = `${pending.round}-${pending.index}`;
    return <InterviewPanel key={key} {...{ inquiry, pending, confidence, voice }} />;
  }
  return <Between {...{ customer, progress }} />;
}

type BetweenProps = { customer: VirozaCustomer; progress: InquiryState };

function Between({ customer, progress: { phase, findings } }: BetweenProps) {
  switch (phase) {
    case 'profile':
      return <Scene title={customer.name} text="请确认这是你的档案" />;
    case 'env':
      return <Scene {...momentOf(customer)} />;
    case 'vision':
      return <Scene title="望诊" text="面三张 · 舌两张 · 手四张" />;
    case 'interview':
      return <Scene title="问诊" text="正在准备问题…" />;
    case 'analyzing':
      return (
        <Scene picture={<PhotoRing findings={findings} />} title="四诊合参" text="把回答和生辰放在一起看" />
      );
    case 'done':
      return null;
  }
}

function momentOf({ currentPlace, birthPlace }: VirozaCustomer) {
  const now = new Date();
  const { branch, meridian } = shichen(now);
  return {
    title: `${currentTerm(now).name} · ${branch}时`,
    text: [`${meridian}当令`, currentPlace || birthPlace].filter(Boolean).join(' · '),
  };
}
