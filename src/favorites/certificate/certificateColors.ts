/** A certificate is on paper, by day and by night. */
export const CERTIFICATE = {
  ground: '#FBF5E4',
  ink: '#3B2A1A',
  faded: '#7A6446',
  gold: '#C2A05A',
  title: '#8A5A14',
};
