import { Announcer } from '../announcer';
import type { ClientRole, RealTimeEngine } from '../contract';
import { Channel, type ChannelWish, type Presence } from './channel';
import { Devices, type Kind } from './devices';
import { Peer, type Signal } from './peer';
import { playSound } from './speaker';

interface Other extends Presence {
  peer?: Peer;
  stopSound?: () => void;
}

function disconnect({ peer, stopSound }: Other): void {
  stopSound?.();
  peer?.close();
}

/** What phones tell, too, when the line is lost. */
const connectionLost = 112;
const pauseMs = 1000;

/** Voice and video over the browser's own connections between members, whom the service brings together. */
export class BrowserEngine implements RealTimeEngine {
  /** The own picture, for `LocalVideo`. */
  ownPicture: MediaStream | undefined;
  private readonly devices = new Devices(() => this.loseDevice());
  private readonly kinds = new Set<Kind>();
  private readonly others = new Map<number, Other>();
  private readonly announcer = new Announcer();
  private readonly viewers = new Set<() => void>();
  private role: ClientRole = 'Broadcaster';
  private channel: Channel | undefined;
  private last: Promise<unknown> = Promise.resolve();
  private isDestroyed = false;
  private end: () => void = () => undefined;
  private readonly ended = new Promise<void>((resolve) => (this.end = resolve));

  enableAudio = () => this.run(() => void this.kinds.add('audio'));
  enableVideo = () => this.run(() => void this.kinds.add('video'));
  setChannelProfile = () => this.run(() => undefined);
  setClientRole = (role: ClientRole) => this.run(() => void (this.role = role));
  // Browsers choose the loudspeaker by themselves.
  setEnableSpeakerphone = () => this.run(() => undefined);
  setBeautyEffectOptions = () => this.run(() => undefined);

  startPreview = () => this.run(() => this.open('video'));

  stopPreview = () =>
    this.run(() => {
      this.devices.stop('video');
      this.showOwnPicture();
    });

  switchCamera = () =>
    this.run(async () => {
      await this.devices.switchCamera();
      this.showOwnPicture();
      for (const { peer } of this.others.values()) peer?.replace('video');
    });

  joinChannel: RealTimeEngine['joinChannel'] = (token, name, _info, userId) =>
    this.run(async () => {
      try {
        await this.join({ channel: name, token, user_id: userId, sends: this.role === 'Broadcaster' });
      } catch (error) {
        this.leave();
        throw error;
      }
    });

  leaveChannel = () => this.run(() => this.leave());

  addListener: RealTimeEngine['addListener'] = (name, listener) => this.announcer.add(name, listener);

  async destroy(): Promise<void> {
    this.isDestroyed = true;
    this.announcer.clear();
    this.devices.close();
    this.leave();
    this.end();
  }

  /** Tells views that another picture is there. */
  watch = (viewer: () => void): (() => void) => {
    this.viewers.add(viewer);
    return () => void this.viewers.delete(viewer);
  };

  /** What there is to see of another member. */
  pictureOf(userId: number): MediaStream | string | undefined {
    const other = this.others.get(userId);
    return other?.picture ?? other?.peer?.stream;
  }

  get isMirrored(): boolean {
    return this.devices.looksAtMember;
  }

  /** One after the other; nobody waits for what `destroy` has overtaken. */
  private run(work: () => void | Promise<void>): Promise<void> {
    const done = this.last.then(() => (this.isDestroyed ? undefined : work()));
    this.last = done.catch(() => undefined);
    return Promise.race([done, this.ended]);
  }

  private async open(kind: Kind): Promise<void> {
    await this.devices.open(kind);
    if (kind === 'video') this.showOwnPicture();
  }

  private showOwnPicture(): void {
    const track = this.devices.track('video');
    this.ownPicture = track && new MediaStream([track]);
    this.refresh();
  }

  private async join(me: ChannelWish): Promise<void> {
    if (me.sends) for (const kind of this.kinds) await this.open(kind);
    if (this.isDestroyed) return;
    const channel = await Channel.open({
      onJoined: (other) => this.meet(other),
      onLeft: ({ user_id }) => this.lose(user_id),
      onSignal: (from, signal) => this.hear(from, signal),
      onClosed: (isOver) => this.loseLine(isOver),
    });
    if (this.isDestroyed) return channel.close();
    this.channel = channel;
    const others = await channel.join(me);
    this.announcer.tell('JoinChannelSuccess');
    for (const other of others) {
      this.meet(other);
      if (me.sends || other.sends) this.peerOf(other.user_id)?.offer([...this.kinds]);
    }
  }

  private meet(other: Presence): void {
    this.others.set(other.user_id, { ...other });
    if (other.picture === undefined) return;
    this.refresh();
    this.announcer.tell('UserJoined', other.user_id);
  }

  /** The connection to somebody in the channel; to members whom the service plays there is none. */
  private peerOf(userId: number): Peer | undefined {
    const other = this.others.get(userId);
    if (!other || other.picture !== undefined) return undefined;
    other.peer ??= new Peer({
      own: (kind) => this.devices.track(kind),
      sends: this.role === 'Broadcaster',
      signal: (signal) => this.channel?.signal(userId, signal),
      onStanding: () => this.connected(other),
      onLost: () => this.breakOff(other),
    });
    return other.peer;
  }

  private hear(from: number, signal: Signal): void {
    const other = this.others.get(from);
    // Whoever offers again has given up what there was.
    if (other?.peer && signal.description?.type === 'offer') this.part(other);
    this.peerOf(from)?.hear(signal);
  }

  private part(other: Other): void {
    disconnect(other);
    other.peer = undefined;
    other.stopSound = undefined;
    this.refresh();
  }

  /** Two who talk have lost each other. Whoever only listens asks again, for as long as both are there. */
  private breakOff(other: Other): void {
    const { user_id: userId, sends } = other;
    if (sends && this.role === 'Broadcaster') return this.lose(userId);
    this.part(other);
    if (!sends) return;
    this.announcer.tell('UserOffline', userId);
    setTimeout(() => {
      if (this.others.get(userId) === other) this.peerOf(userId)?.offer([...this.kinds]);
    }, pauseMs);
  }

  private connected(other: Other): void {
    if (!other.peer || !other.sends || other.stopSound) return;
    other.stopSound = playSound(other.peer.stream);
    this.refresh();
    this.announcer.tell('UserJoined', other.user_id);
  }

  private lose(userId: number): void {
    const other = this.others.get(userId);
    if (!other) return;
    this.others.delete(userId);
    disconnect(other);
    this.refresh();
    // Whoever only listens is nobody to hear or see.
    if (other.sends) this.announcer.tell('UserOffline', userId);
  }

  private loseLine(isOver: boolean): void {
    const wasAlone = this.others.size === 0;
    this.channel = undefined;
    // First, or it would look as if the others had left.
    if (!isOver || wasAlone) this.announcer.tell('Error', connectionLost);
    for (const userId of this.others.keys()) this.lose(userId);
  }

  /** The others would go on with a frozen picture, or with silence. */
  private loseDevice(): void {
    this.showOwnPicture();
    this.announcer.tell('Error', connectionLost);
  }

  private leave(): void {
    this.channel?.close();
    this.channel = undefined;
    this.others.forEach(disconnect);
    this.others.clear();
    this.devices.stopAll();
    this.showOwnPicture();
  }

  private refresh(): void {
    this.viewers.forEach((viewer) => viewer());
  }
}
