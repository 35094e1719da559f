const MOST_CHARACTERS = 200;
const MOST_CLIPS = 200;
/** What is spoken later comes after its moment. */
const PATIENCE_MS = 6000;
/** A clip that goes on after its words have long been said is broken. */
const longestClipMs = (text: string) => Math.min(4000 + text.length * 400, 20_000);

type Voice = {
  /** Gives the address of a clip in which the text is spoken. */
  synthesize: (text: string) => Promise<string>;
  /** Settles when the clip has ended, or at once when the signal aborts. */
  play: (url: string, signal: AbortSignal) => Promise<void>;
};

type Line = { text: string; done: () => void };

/** Speaks one line after the other. No line is left waiting: it is spoken, given up or stopped. */
export function createSpeechQueue({ synthesize, play }: Voice) {
  const clips = new Map<string, string>();
  let lines: Line[] = [];
  /** Whoever speaks; after a stop somebody else does. */
  let speaker: AbortController | undefined;

  async function speakAll(self: AbortController) {
    while (lines.length > 0) {
      const [line] = lines;
      try {
        const clip = clips.get(line.text) ?? (await inTime(make(line.text)));
        const limit = AbortSignal.timeout(longestClipMs(line.text));
        if (speaker === self) await play(clip, AbortSignal.any([self.signal, limit]));
      } catch (error) {
        // Its address may have run out.
        clips.delete(line.text);
        console.warn('[mirror] 语音引导失败，字幕继续：', error);
      }
      if (speaker !== self) return;
      lines.shift();
      line.done();
    }
    speaker = undefined;
  }

  async function make(text: string): Promise<string> {
    const clip = await synthesize(text);
    clips.set(text, clip);
    if (clips.size > MOST_CLIPS) clips.delete(clips.keys().next().value!);
    return clip;
  }

  return {
    /** Resolves when the line has had its turn. */
    speak(text: string): Promise<void> {
      return new Promise((done) => {
        lines.push({ text: text.trim().slice(0, MOST_CHARACTERS), done });
        if (speaker) return;
        speaker = new AbortController();
        void speakAll(speaker);
      });
    },

    /** Ends the line that is spoken and drops the others. */
    stop() {
      speaker?.abort();
      speaker = undefined;
      const dropped = lines;
      lines = [];
      for (const { done } of dropped) done();
    },
  };
}

const inTime = <T>(work: Promise<T>) =>
  new Promise<T>((resolve, reject) => {
    const limit = setTimeout(() => reject(new Error('语音没有及时合成')), PATIENCE_MS);
    work.then(resolve, reject).finally(() => clearTimeout(limit));
  });
