import { callServer, ServerError, type CallOptions } from '@/core/requests/callServer';
import { openResource, ownResource } from '@/core/requests/resource';

import type {
  AromaBaseOil,
  AromaBlend,
  AromaDiagnosis,
  AromaFormula,
  AromaHealthContext,
  AromaOil,
  AromaProduct,
  AromaPurpose,
  AromaScene,
  AromaSymptomGroup,
} from './aromaRecords';

const ROOT = 'aroma';

type ListOptions = { query?: Record<string, string>; isAnonymous?: true };

/** The list of this name in a reply; a reply without one has none. */
const fetchList = async <Entry>(path: string, name: string, options?: ListOptions): Promise<Entry[]> => {
  const reply = await callServer<Record<string, Entry[]> | null>(`/aroma/${path}`, options);
  const entries = reply?.[name];
  return Array.isArray(entries) ? entries : [];
};

const OPEN = { isAnonymous: true } as const;
const fetchAromaOils = () => fetchList<AromaOil>('oils', 'oils', OPEN);
const fetchAromaBaseOils = () => fetchList<AromaBaseOil>('base-oils', 'baseOils', OPEN);
const fetchAromaScenes = () => fetchList<AromaScene>('scenes', 'scenes', OPEN);
const fetchAromaSymptomCatalog = () => fetchList<AromaSymptomGroup>('symptom-catalog', 'symptomGroups', OPEN);
const fetchTodaysProducts = () => fetchList<AromaProduct>('products', 'products');
const fetchAromaProducts = (oilNames: readonly string[]) =>
  fetchList<AromaProduct>('products', 'products', { ...OPEN, query: { oils: oilNames.join(',') } });

/** Null for whoever was never examined. */
const fetchAromaHealthContext = () => callServer<AromaHealthContext | null>('/aroma/health-context');
const fetchAromaFormulas = () => fetchList<AromaFormula>('formulas', 'formulas');

/** A call whose refusal is told in the service's words, else in these. */
const ask = <T>(path: string, otherwise: string, options?: CallOptions): Promise<T> =>
  inWords(callServer<T>(`/aroma/${path}`, options), otherwise);

async function inWords<T>(answer: Promise<T>, otherwise: string): Promise<T> {
  try {
    return await answer;
  } catch (error) {
    if (!(error instanceof ServerError) || error.reason) throw error;
    throw new ServerError(error.status, { reason: otherwise, cause: error });
  }
}

/** Without a blend for those who ask their doctor first. */
const fetchAromaBlend = () => ask<{ date: string; blend: AromaBlend | null }>('blend', '配方获取失败');

/** What anybody may read. */
export const AROMA_OILS = openResource([ROOT, 'oils'], fetchAromaOils);
export const AROMA_BASE_OILS = openResource([ROOT, 'base-oils'], fetchAromaBaseOils);
export const AROMA_SCENES = openResource([ROOT, 'scenes'], fetchAromaScenes);
export const AROMA_SYMPTOMS = openResource([ROOT, 'symptoms'], fetchAromaSymptomCatalog);

/** What sells the oils of these names. */
export const aromaProducts = (oilNames: readonly string[]) =>
  openResource([ROOT, 'products', ...oilNames], () => fetchAromaProducts(oilNames));

/** What the service has for whoever uses the app, signed in or not. */
const usersOwn = <T>(name: string, load: () => Promise<T>) =>
  ownResource([ROOT, name], load, { isForGuests: true });
export const TODAYS_BLEND = usersOwn('blend', fetchAromaBlend);
/** What sells the oils of today's blend: asked for together with it. */
export const TODAYS_PRODUCTS = usersOwn('products', fetchTodaysProducts);
export const AROMA_HEALTH = usersOwn('health', fetchAromaHealthContext);
export const FORMULAS = usersOwn('formulas', fetchAromaFormulas);

export const diagnoseAroma = (symptoms: readonly string[]) =>
  ask<AromaDiagnosis>('diagnose', '辨证失败', { body: { symptoms } });

type Mix = {
  selections: readonly { oilId: string; drops: number }[];
  baseOil: string;
  /** The purpose in the service's own words. */
  purpose: string;
};
export const createCustomBlend = async (mix: Mix): Promise<AromaBlend> =>
  (await ask<{ blend: AromaBlend }>('custom-blend', '合成失败', { body: mix })).blend;

export const saveAromaFormula = (name: string, purpose: AromaPurpose, blend: AromaBlend) =>
  inWords(
    callServer('/aroma/formulas', {
      body: { name: name.trim(), purposeType: purpose.type, purposeLabel: purpose.label, blend },
      once: true,
    }),
    '保存失败',
  );

export const deleteAromaFormula = (id: string) =>
  ask(`formulas/${encodeURIComponent(id)}`, '删除失败', { method: 'DELETE' });

export const sendAromaFeedback = (oilId: string, rating: number) =>
  ask('feedback', '提交失败', { body: { oilId, rating } });
