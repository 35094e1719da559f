import type { GeoClimate } from '@/store/customers/sky/skyService';

import { isShenLow } from '../../html/chapters/basis';
import { placeEffects } from '../../model/placeRules';
import type { ReportDoc } from '../../model/reportDoc';
import { SubH } from '../paper/headings';
import { DataTable } from '../paper/tables';
import { Body, Small } from '../paper/type';

export const placeName = ({ place, region }: GeoClimate) => (region ? `${place} · ${region}` : place);

export const GeographyBlock = ({ doc }: { doc: ReportDoc }) => (
  <>
    <SubH text="地域水土概览" />
    {doc.geo ? <Place doc={doc} geo={doc.geo} /> : <Body>本次未取得地域信息，地理水土影响分析从略。</Body>}
  </>
);

function Place({ doc, geo }: { doc: ReportDoc; geo: GeoClimate }) {
  const height = Math.round(geo.elevation);
  const effects = placeEffects({
    geo,
    pattern: doc.analysis.pattern.name,
    constitution: doc.analysis.constitution.name,
    shenLow: isShenLow(doc),
    excluded: doc.excluded,
  });
  return (
    <>
      <DataTable
        head={['项目', '内容']}
        rows={[
          { cells: ['地域', placeName(geo)] },
          { cells: ['坐标 / 海拔', `${geo.lat.toFixed(2)}°, ${geo.lon.toFixed(2)}° · ${height} m`] },
          { cells: ['气候带', geo.climate] },
          { cells: ['水土性质', geo.waterSoil] },
        ]}
        widths={[1.3, 4.7]}
      />
      <Body>
        {geo.place}属{geo.climate}，水土{geo.waterSoil}，海拔约 {height} 米。
      </Body>
      <SubH text="与当前状态的关联影响" />
      <DataTable
        head={['地域因素', '对你当前状态的影响', '应对']}
        rows={effects.map(({ factor, effect, response }) => ({ cells: [factor, effect, response] }))}
        widths={[0.85, 2.2, 1.75]}
      />
      <Small>地理水土依据联网取得的地域信息作规则推演，仅供参考，不作诊断。</Small>
    </>
  );
}
