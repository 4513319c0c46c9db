/** Lets a stream be heard until the returned function is called. It needs no view. */
export function playSound(stream: MediaStream): () => void {
  const speaker = new Audio();
  speaker.srcObject = stream;
  // Browsers stay silent until the member has touched the page.
  const play = () => void speaker.play().then(stopWaiting, () => undefined);
  const stopWaiting = () => window.removeEventListener('pointerup', play);
  window.addEventListener('pointerup', play);
  play();
  return () => {
    stopWaiting();
    speaker.pause();
    speaker.srcObject = null;
  };
}
