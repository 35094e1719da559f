/** By which the mirrors know a customer of the cloud; those whom the back office has entered are named after its copy. */
export const idOnMirror = ({ id, localId }: { id: string; localId: string }): string => localId || `rc_${id}`;
