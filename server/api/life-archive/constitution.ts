import { currentType } from '../../archive/constitution';
import { constitutionFields, personaOf } from '../../archive/persona';
import { signedIn } from '../../archive/signedIn';
import type { Area } from '../../core/area';

export default {
  'GET /'(call) {
    const type = currentType(signedIn(call, '请先登录后查看五行气质'));
    return type
      ? { constitution: constitutionFields(type), persona: personaOf(type) }
      : { needInquiry: true };
  },
} satisfies Area;
