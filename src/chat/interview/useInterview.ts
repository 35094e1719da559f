import { useEffect, useRef, useState } from 'react';

import type { ChatRouteParams } from '@/core/navigation/chatRoute';

import type { Conversation } from '../conversation/conversation';

import { beginInquiryInterview, resumeInterview } from './interview';
import { interviewStartOf } from './interviewStart';

/** Begins the interview once when the inquiry has handed over to it, or goes on with one that was left here. */
export function useInterview(conversation: Conversation, params: Partial<ChatRouteParams>) {
  const [screen] = useState(() => new AbortController());
  const hasBegun = useRef(false);
  useEffect(() => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    const { signal } = screen;
    void (params.inquiryInterview === '1'
      ? beginInquiryInterview({ conversation, start: interviewStartOf(params), signal })
      : resumeInterview({ conversation, signal }));
  }, [conversation, params, screen]);
  useEffect(() => () => screen.abort(), [screen]);
}
