import { ZONE_DRAW_URI } from '@/store/report/html/zonePictures';

/** The underside of a tongue with its veins, and the back of a hand. */
export const SENSING_ZONE_URI = {
  tongueBottom: ZONE_DRAW_URI['tongue-base'],
  handBack: ZONE_DRAW_URI['hand-back'],
};
