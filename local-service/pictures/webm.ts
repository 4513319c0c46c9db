/** Writes one element: its id, its length, and what it holds. */
function element(id: string, content: Buffer): Buffer {
  const size = Buffer.alloc(8);
  size.writeBigUInt64BE(BigInt(content.length) | (1n << 56n));
  return Buffer.concat([Buffer.from(id, 'hex'), size, content]);
}

const text = (id: string, value: string) => element(id, Buffer.from(value));

function whole(id: string, value: number): Buffer {
  const bytes = Buffer.alloc(4);
  bytes.writeUInt32BE(value);
  return element(id, bytes);
}

function decimal(id: string, value: number): Buffer {
  const bytes = Buffer.alloc(8);
  bytes.writeDoubleBE(value);
  return element(id, bytes);
}

const group = (id: string, ...parts: Buffer[]) => element(id, Buffer.concat(parts));

/** A lossy WebP picture is one key frame of VP8 in an envelope. */
function frameOf(webp: Buffer): Buffer {
  const kind = webp.toString('latin1', 12, 16);
  if (kind !== 'VP8 ') throw new Error(`no plain lossy picture, but "${kind}"`);
  return webp.subarray(20, 20 + webp.readUInt32LE(16));
}

/** Binds pictures of one size into a movie that browsers and Android phones play, without any encoder of its own. */
export function bindMovie(
  pictures: Buffer[],
  width: number,
  height: number,
  framesPerSecond: number,
): Buffer {
  const time = (index: number) => Math.round((index * 1000) / framesPerSecond);
  const info = group(
    '1549a966',
    whole('2ad7b1', 1_000_000),
    decimal('4489', time(pictures.length)),
    text('4d80', 'quorel'),
    text('5741', 'quorel'),
  );
  const video = group('e0', whole('b0', width), whole('ba', height));
  const track = group('ae', whole('d7', 1), whole('73c5', 1), whole('83', 1), text('86', 'V_VP8'), video);
  const tracks = group('1654ae6b', track);
  const cues = (position: number) =>
    group('1c53bb6b', group('bb', whole('b3', 0), group('b7', whole('f7', 1), whole('f1', position))));
  const blocks = pictures.map((picture, index) => {
    // The track, the time in the cluster, and the mark of a key frame.
    const head = Buffer.from([0x81, 0, 0, 0x80]);
    head.writeInt16BE(time(index), 1);
    return group('a3', head, frameOf(picture));
  });
  const start = info.length + tracks.length + cues(0).length;
  return Buffer.concat([
    group(
      '1a45dfa3',
      whole('4286', 1),
      whole('42f7', 1),
      whole('42f2', 4),
      whole('42f3', 8),
      text('4282', 'webm'),
      whole('4287', 2),
      whole('4285', 2),
    ),
    group('18538067', info, tracks, cues(start), group('1f43b675', whole('e7', 0), ...blocks)),
  ]);
}
