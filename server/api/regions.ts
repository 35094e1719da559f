import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { CHINA, type Region } from '../regions/china';

const find = <T extends Region>(regions: T[], name: string): T =>
  regions.find((region) => region.name === name) ?? refuse(404, '没有这个地区');

const listed = (regions: Region[]) => regions.map(({ name, initial }) => ({ name, initial }));

export default {
  'GET /china/provinces': () => listed(CHINA),
  'GET /china/provinces/:province/cities': ({ params }) => listed(find(CHINA, params.province).cities),
  'GET /china/provinces/:province/cities/:city/counties': ({ params }) =>
    listed(find(find(CHINA, params.province).cities, params.city).counties),
} satisfies Area;
