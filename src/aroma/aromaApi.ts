import { callServer, ServerError } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';
import { useAuth } from '@/core/session/AuthProvider';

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
const fetchAromaProducts = (oilNames: readonly string[]) =>
  fetchList<AromaProduct>('products', 'products', { ...OPEN, query: { oils: oilNames.join(',') } });

/** Null for whoever was never examined. */
const fetchAromaHealthContext = () => callServer<AromaHealthContext | null>('/aroma/health-context');
const fetchAromaFormulas = () => fetchList<AromaFormula>('formulas', 'formulas');

async function fetchAromaBlend() {
  try {
    return await callServer<{ date: string; blend: AromaBlend }>('/aroma/blend');
  } catch (error) {
    if (!(error instanceof ServerError) || error.reason) throw error;
    throw new ServerError(error.status, { reason: '配方获取失败', cause: error });
  }
}

/** What anybody may read. */
export const AROMA_OILS = openResource([ROOT, 'oils'], fetchAromaOils);
export const AROMA_BASE_OILS = openResource([ROOT, 'base-oils'], fetchAromaBaseOils);
export const AROMA_SCENES = openResource([ROOT, 'scenes'], fetchAromaScenes);
export const AROMA_SYMPTOMS = openResource([ROOT, 'symptoms'], fetchAromaSymptomCatalog);

/** What sells the oils of these names. */
export const aromaProducts = (oilNames: readonly string[]) =>
  openResource([ROOT, 'products', ...oilNames], () => fetchAromaProducts(oilNames));

export const FORMULAS = [ROOT, 'formulas'];

/** What the service has for whoever uses the app, signed in or not. */
export function useAromaResources() {
  const userId = useAuth().user?.id ?? 'guest';
  return {
    today: openResource([ROOT, 'blend', userId], fetchAromaBlend),
    health: openResource([ROOT, 'health', userId], fetchAromaHealthContext),
    formulas: openResource([...FORMULAS, userId], fetchAromaFormulas),
  };
}

export const diagnoseAroma = (symptoms: readonly string[]) =>
  callServer<AromaDiagnosis>('/aroma/diagnose', { body: { symptoms } });

type Mix = {
  selections: readonly { oilId: string; drops: number }[];
  baseOil: string;
  /** The purpose in the service's own words. */
  purpose: string;
};
export const createCustomBlend = async (mix: Mix): Promise<AromaBlend> =>
  (await callServer<{ blend: AromaBlend }>('/aroma/custom-blend', { body: mix })).blend;

export const saveAromaFormula = (name: string, purpose: AromaPurpose, blend: AromaBlend) =>
  callServer('/aroma/formulas', {
    body: { name: name.trim(), purposeType: purpose.type, purposeLabel: purpose.label, blend },
  });

export const deleteAromaFormula = (id: string) =>
  callServer(`/aroma/formulas/${encodeURIComponent(id)}`, { method: 'DELETE' });

export const sendAromaFeedback = (oilId: string, rating: number) =>
  callServer('/aroma/feedback', { body: { oilId, rating } });
