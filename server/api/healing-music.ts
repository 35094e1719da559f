import { textOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { pluckedTune } from '../music/pluckedTune';
import { refuse } from '../core/refuse';

/** What a piece is for, with the note that it rests on. An unknown wish gets the first. */
const SCENES: Record<string, { label: string; note: string; home: number }> = {
  peaceful: { label: '安宁', note: '宫', home: 0 },
  sleep: { label: '助眠', note: '羽', home: 4 },
  joyful: { label: '舒展', note: '徵', home: 3 },
  sad: { label: '抚慰', note: '商', home: 1 },
  calm: { label: '平静', note: '角', home: 2 },
  focus: { label: '专注', note: '宫', home: 0 },
  classic: { label: '雅乐', note: '徵', home: 3 },
};

/** The app sends keys from one screen and labels from another. */
const INSTRUMENTS: Record<string, string> = { guzheng: '古筝', guqin: '古琴' };

const LENGTHS = [30, 60, 120];
const TUNINGS = [432, 440];

type Track = { scene: string; url: string; durationSec: number; title: string };

export default {
  'POST /generate'(call) {
    const { scene, durationSec, instrument, tuning, classicTitle } = call.body;
    const key = Object.hasOwn(SCENES, textOf(scene)) ? textOf(scene) : 'peaceful';
    const { label, note } = SCENES[key];
    const seconds = LENGTHS.find((length) => length === Number(durationSec)) ?? 60;
    const hz = TUNINGS.find((one) => one === Number(tuning)) ?? TUNINGS[0];
    const url = `${call.origin}/api/v1/healing-music/tracks/${key}-${hz}-${seconds}.wav`;
    const track = call.visitor
      .many<Track>('healing-tracks')
      .put({ scene: key, url, durationSec: seconds, title: textOf(classicTitle) || label });
    const name = textOf(instrument);
    return {
      id: track.id,
      url,
      scene: { label },
      tone: { note },
      instrument: { label: INSTRUMENTS[name] ?? (name || '古筝') },
      tuning: { hz },
      durationSec: seconds,
    };
  },

  'GET /tracks/:file'({ params }) {
    const [, scene = '', hz, seconds] = /^([a-z]+)-(\d+)-(\d+)\.wav$/.exec(params.file) ?? [];
    const isKnown =
      Object.hasOwn(SCENES, scene) && TUNINGS.includes(Number(hz)) && LENGTHS.includes(Number(seconds));
    if (!isKnown) return refuse(404, '没有这首曲子');
    const tune = pluckedTune({ seconds: Number(seconds), tuning: Number(hz), home: SCENES[scene].home });
    return new Response(tune, {
      headers: { 'content-type': 'audio/wav', 'cache-control': 'public, max-age=86400' },
    });
  },
} satisfies Area;
