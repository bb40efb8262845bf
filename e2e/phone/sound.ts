const Sound: Record<string | symbol, unknown> = {
  numberOfChannels: 2,
  sampleRate: 44_100,
  length: 44_100,
  duration: 1,
  getChannelData: () => new Float32Array(44_100),
  [Symbol.toPrimitive]: () => 0,
};

/** For the sound library's own objects. They can be called and changed at will. */
const createSound = (): unknown =>
  new Proxy(() => {}, {
    get: (_, member) => (member in Sound ? Sound[member] : member === 'then' ? undefined : createSound()),
    set: () => true,
    apply: createSound,
  });

export const soundCalls = {
  createAudioBuffer: createSound,
  createAudioContext: createSound,
  createAudioDecoder: createSound,
  AudioEventEmitter: createSound(),
};
