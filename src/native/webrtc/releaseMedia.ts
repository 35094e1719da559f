/** Lets go of the microphone and the camera. */
export function releaseMedia(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop();
  // Phones keep the devices until they are told.
  (stream as MediaStream & { release?: () => void }).release?.();
}
