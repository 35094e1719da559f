import { useSettings } from '@/core/preferences/SettingsProvider';
import { useHealthRecord } from '@/core/profiles/healthRecords';
import { useResource } from '@/core/requests/useResource';
import { GENETIC } from '@/family/genetic/geneticApi';
import { tpl } from '@/i18n/tpl';

import { ATTACHMENTS, VISIT_RECORDS } from './papersApi';

export type SectionState = { text: string; filled: boolean };

/** How far each part of the medical materials is filled in. Of what could not be loaded nothing is said. */
export function useSectionStates(): Record<string, SectionState | undefined> {
  const { t } = useSettings();
  const card = useHealthRecord('medical_card').data;
  const emergency = useHealthRecord('emergency_card').data;
  const past = useHealthRecord('past').data;
  const family = useHealthRecord('family').data;
  const personal = useHealthRecord('personal').data;
  const papers = useResource(ATTACHMENTS).data;
  const visits = useResource(VISIT_RECORDS).data;
  const gene = useResource(GENETIC).data;

  const told = (filled: boolean | undefined, text?: string): SectionState | undefined =>
    filled === undefined ? undefined : { text: (filled && text) || t(filled ? '已填写' : '未填写'), filled };
  const counted = (list: readonly unknown[] | undefined, text: string): SectionState | undefined =>
    list && { text: tpl(t, text, { n: list.length }), filled: list.length > 0 };

  return {
    card: told(card?.isTold, t(card?.record.insuranceType ?? '')),
    emergency: told(emergency?.isTold),
    records: counted(papers, '{n} 个文件'),
    visits: counted(visits, '{n} 条记录'),
    past: told(past?.isTold),
    family: told(family?.isTold),
    personal: told(personal?.isTold),
    gene: told(gene === undefined ? undefined : gene?.source === 'user'),
  };
}
