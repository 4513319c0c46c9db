export type Kind = 'audio' | 'video';

interface Source {
  track: MediaStreamTrack;
  stop: () => void;
}

const sizes = { width: { ideal: 960 }, height: { ideal: 1280 } };

/** What the others see of a member without a camera. */
function drawnPicture(): Source {
  const canvas = document.createElement('canvas');
  [canvas.width, canvas.height] = [360, 480];
  const draw = () => {
    const brush = canvas.getContext('2d');
    if (!brush) return;
    brush.fillStyle = '#3E364A';
    brush.fillRect(0, 0, 360, 480);
    brush.fillStyle = '#8A7F99';
    brush.beginPath();
    brush.arc(180, 200, 55, 0, 7);
    brush.arc(180, 380, 105, 0, 7);
    brush.fill();
  };
  draw();
  // A picture that never changes is never sent to who comes later.
  const timer = setInterval(draw, 500);
  const [track] = canvas.captureStream().getVideoTracks() as [MediaStreamTrack];
  return {
    track,
    stop() {
      clearInterval(timer);
      track.stop();
    },
  };
}

const isMissing = (error: unknown) => error instanceof DOMException && error.name === 'NotFoundError';

async function openSource(kind: Kind, wish: MediaTrackConstraints | true): Promise<Source | undefined> {
  // Pages that are neither https nor localhost have no devices.
  const devices = navigator.mediaDevices as MediaDevices | undefined;
  try {
    const stream = await devices?.getUserMedia({ [kind]: wish });
    const track = stream?.getTracks()[0];
    if (track) return { track, stop: () => track.stop() };
  } catch (error) {
    if (!isMissing(error)) throw error;
  }
  return kind === 'video' ? drawnPicture() : undefined;
}

/** The member's camera and microphone. Without a microphone there is silence. */
export class Devices {
  private readonly sources = new Map<Kind, Source>();
  private isClosed = false;
  private facing: 'user' | 'environment' = 'user';

  /** `onLost` hears that one was taken away, as by the browser's settings or by its plug. */
  constructor(private readonly onLost: () => void) {}

  track(kind: Kind): MediaStreamTrack | undefined {
    return this.sources.get(kind)?.track;
  }

  get looksAtMember(): boolean {
    return this.facing === 'user';
  }

  async open(kind: Kind): Promise<void> {
    if (this.sources.has(kind)) return;
    this.keep(
      kind,
      await openSource(kind, kind === 'audio' || { facingMode: { ideal: this.facing }, ...sizes }),
    );
  }

  /** The next camera, if there is another one; phones can't open two at once. */
  async switchCamera(): Promise<void> {
    const former = this.track('video');
    const all = (await navigator.mediaDevices?.enumerateDevices()) ?? [];
    const cameras = all.filter(({ kind }) => kind === 'videoinput').map(({ deviceId }) => deviceId);
    const used = former?.getSettings().deviceId;
    if (!former || cameras.length < 2 || used === undefined) return;
    const next = cameras[(cameras.indexOf(used) + 1) % cameras.length];
    this.stop('video');
    const open = (deviceId?: string) => openSource('video', { deviceId: { exact: deviceId }, ...sizes });
    const source = await open(next)
      .catch(() => open(used))
      .catch((error: unknown) => {
        this.onLost();
        throw error;
      });
    this.facing = source?.track.getSettings().facingMode === 'environment' ? 'environment' : 'user';
    this.keep('video', source);
  }

  stop(kind: Kind): void {
    this.sources.get(kind)?.stop();
    this.sources.delete(kind);
  }

  stopAll(): void {
    this.stop('audio');
    this.stop('video');
  }

  /** Whatever arrives from now on is shut at once. */
  close(): void {
    this.isClosed = true;
    this.stopAll();
  }

  private keep(kind: Kind, source: Source | undefined): void {
    if (this.isClosed) return source?.stop();
    if (!source) return;
    this.sources.set(kind, source);
    // One that is stopped here doesn't say so.
    source.track.addEventListener('ended', () => {
      this.stop(kind);
      this.onLost();
    });
  }
}
