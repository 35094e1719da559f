import { useEffect, useRef, useState } from 'react';

import type { ChatRouteParams } from '@/core/navigation/chatRoute';

import type { Conversation } from '../conversation/conversation';

import { beginInquiryInterview } from './interview';
import { interviewStartOf } from './interviewStart';

/** Begins the interview once when the inquiry has handed over to it, and ends it with the screen. */
export function useInterview(conversation: Conversation, params: Partial<ChatRouteParams>) {
  const [screen] = useState(() => new AbortController());
  const hasBegun = useRef(false);
  useEffect(() => {
    if (params.inquiryInterview !== '1' || hasBegun.current) return;
    hasBegun.current = true;
    void beginInquiryInterview({ conversation, start: interviewStartOf(params), signal: screen.signal });
  }, [conversation, params, screen]);
  useEffect(() => () => screen.abort(), [screen]);
}
