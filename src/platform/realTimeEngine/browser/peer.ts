import type { Kind } from './devices';

/** What two browsers tell each other before they are connected. */
export interface Signal {
  description?: RTCSessionDescriptionInit;
  candidate?: RTCIceCandidateInit;
}

interface Ties {
  /** The own track of a kind; an audience has none, and asks only to receive. */
  own: (kind: Kind) => MediaStreamTrack | undefined;
  sends: boolean;
  signal: (signal: Signal) => void;
  onStanding: () => void;
  onLost: () => void;
}

const longestOpeningMs = 15_000;

/** The connection to one other member. */
export class Peer {
  /** What arrives from there. */
  readonly stream = new MediaStream();
  private readonly connection = new RTCPeerConnection();
  private readonly opening: ReturnType<typeof setTimeout>;
  /** Signals are worked off in the order in which they came. */
  private work: Promise<void> = Promise.resolve();

  constructor(private readonly ties: Ties) {
    const { connection } = this;
    connection.onicecandidate = ({ candidate }) => {
      if (candidate) ties.signal({ candidate: candidate.toJSON() });
    };
    connection.ontrack = ({ track }) => this.stream.addTrack(track);
    connection.onconnectionstatechange = () => {
      if (connection.connectionState === 'connected') {
        clearTimeout(this.opening);
        ties.onStanding();
      } else if (connection.connectionState === 'failed') ties.onLost();
    };
    this.opening = setTimeout(ties.onLost, longestOpeningMs);
  }

  offer(kinds: Kind[]): void {
    const { own, sends } = this.ties;
    for (const kind of kinds) {
      const direction = sends ? 'sendrecv' : 'recvonly';
      this.connection.addTransceiver(own(kind) ?? kind, { direction });
    }
    this.next(() => this.describe());
  }

  hear({ description, candidate }: Signal): void {
    this.next(async () => {
      if (candidate) await this.connection.addIceCandidate(candidate);
      if (!description) return;
      await this.connection.setRemoteDescription(description);
      if (description.type === 'offer') await this.answer();
    });
  }

  /** Sends another track of the same kind from now on. */
  replace(kind: Kind): void {
    const ofKind = this.connection.getTransceivers().filter(({ receiver }) => receiver.track.kind === kind);
    for (const { sender } of ofKind) void sender.replaceTrack(this.ties.own(kind) ?? null);
  }

  close(): void {
    clearTimeout(this.opening);
    this.connection.onconnectionstatechange = null;
    this.connection.onicecandidate = null;
    this.connection.close();
  }

  private async answer(): Promise<void> {
    if (this.ties.sends) {
      for (const transceiver of this.connection.getTransceivers()) {
        transceiver.direction = 'sendrecv';
        await transceiver.sender.replaceTrack(this.ties.own(transceiver.receiver.track.kind as Kind) ?? null);
      }
    }
    await this.describe();
  }

  private async describe(): Promise<void> {
    await this.connection.setLocalDescription();
    const { localDescription } = this.connection;
    if (localDescription) this.ties.signal({ description: localDescription.toJSON() });
  }

  private next(step: () => Promise<void>): void {
    this.work = this.work.then(step).catch(() => {
      if (this.connection.signalingState !== 'closed') this.ties.onLost();
    });
  }
}
