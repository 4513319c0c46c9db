import type { CreateEngine, LocalVideoComponent, RemoteVideoComponent } from './contract';

export const createEngine: CreateEngine = () => {
  throw new Error('Voice and video have no engine here yet.');
};

export const LocalVideo: LocalVideoComponent = () => null;
export const RemoteVideo: RemoteVideoComponent = () => null;
