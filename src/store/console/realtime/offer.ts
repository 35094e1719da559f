import { pause } from '@/core/requests/pause';

const GATHERING_MS = 3500;
const SECOND_LOOK_MS = 400;

/** Our side's description of the connection, with the addresses found in the time there is. */
export async function makeOffer(peer: RTCPeerConnection): Promise<string> {
  const offer = await peer.createOffer();
  await peer.setLocalDescription(offer);
  const found = () => peer.localDescription?.sdp ?? offer.sdp ?? '';
  await gathered(peer);
  if (!found().includes('a=candidate')) await pause(SECOND_LOOK_MS);
  return found();
}

function gathered(peer: RTCPeerConnection): Promise<void> {
  return new Promise((resolve) => {
    const patience = setTimeout(resolve, GATHERING_MS);
    const look = () => {
      if (peer.iceGatheringState !== 'complete') return;
      clearTimeout(patience);
      resolve();
    };
    peer.addEventListener('icegatheringstatechange', look);
    look();
  });
}
