/**
 * Writes sound as Ogg Vorbis, AAC and MP3. The game loops music and cuts effects out of one file, so every encoding
 * must decode to exactly the samples that went in, none before and none after: the encoders' own lead-in is recorded
 * in the file, and players skip it. The same sound always gives the same file.
 */
import { registerAacEncoder } from '@mediabunny/aac-encoder';
import { AudioSample, AudioSampleSource, BufferTarget, Mp4OutputFormat, Output } from 'mediabunny';
import { createMp3Encoder, createOggEncoder } from 'wasm-media-encoders';
import { type Signal, sampleRate } from '../../art/sounds/synth/signal';

export type Encoding = 'ogg' | 'm4a' | 'mp3';

/** Takes one or two channels. */
export const encodeSound = (channels: readonly Signal[], encoding: Encoding): Promise<Buffer> =>
  encoders[encoding](channels);

const encoders: Readonly<Record<Encoding, (channels: readonly Signal[]) => Promise<Buffer>>> = {
  async ogg(channels) {
    const encoder = await createOggEncoder();
    encoder.configure({ sampleRate, channels: channels.length as 1 | 2, vbrQuality: 1, oggSerialNo: 1 });
    return encodeInParts(encoder, channels);
  },

  async mp3(channels) {
    const encoder = await createMp3Encoder();
    encoder.configure({
      sampleRate,
      channels: channels.length as 1 | 2,
      vbrQuality: 7,
      outputSampleRate: 44_100,
    });
    return withGaplessNote(encodeInParts(encoder, channels), channels[0]?.length ?? 0);
  },

  async m4a(channels) {
    registerAacEncoder();
    const target = new BufferTarget();
    const output = new Output({ format: new Mp4OutputFormat({ fastStart: 'in-memory' }), target });
    const source = new AudioSampleSource({ codec: 'aac', bitrate: channels.length * 48_000 });
    output.addAudioTrack(source);
    await output.start();
    for (let start = 0; start < (channels[0]?.length ?? 0); start += sampleRate) {
      const parts = channels.map((channel) => channel.subarray(start, start + sampleRate));
      const data = new Float32Array(parts.reduce((sum, part) => sum + part.length, 0));
      parts.forEach((part, i) => {
        data.set(part, i * part.length);
      });
      const timestamp = start / sampleRate;
      const numberOfChannels = channels.length;
      const sample = new AudioSample({ data, format: 'f32-planar', numberOfChannels, sampleRate, timestamp });
      await source.add(sample);
      sample.close();
    }
    await output.finalize();
    return withoutDates(Buffer.from(target.buffer ?? new ArrayBuffer(0)));
  },
};

interface StreamEncoder {
  encode(channels: readonly Float32Array[]): Uint8Array;
  finalize(): Uint8Array;
}

function encodeInParts(encoder: StreamEncoder, channels: readonly Signal[]): Buffer {
  const parts: Uint8Array[] = [];
  for (let start = 0; start < (channels[0]?.length ?? 0); start += sampleRate) {
    // The returned buffer belongs to the encoder and is overwritten next time.
    parts.push(
      encoder.encode(channels.map((channel) => channel.subarray(start, start + sampleRate))).slice(),
    );
  }
  parts.push(encoder.finalize().slice());
  return Buffer.concat(parts);
}

/** A creation date would make the file different every time. */
function withoutDates(file: Buffer): Buffer {
  for (const box of ['mvhd', 'tkhd', 'mdhd']) {
    const at = file.indexOf(box);
    if (at >= 0) file.fill(0, at + 8, at + 16);
  }
  return file;
}

/**
 * Puts a silent frame in front that says how many samples the encoder added at both ends. Its fields follow the
 * "Xing" header that players look for in the first frame.
 */
function withGaplessNote(file: Buffer, length: number): Buffer {
  const [samplesInFrame, encoderDelay] = [1152, 576];
  const frames = countFrames(file);
  const padding = frames * samplesInFrame - length - encoderDelay;
  const frame = Buffer.alloc(frameLength(file, 0));
  file.copy(frame, 0, 0, 4);
  const isMono = (frame[3] ?? 0) >> 6 === 3;
  const info = 4 + (isMono ? 17 : 32);
  frame.write('Xing', info, 'latin1');
  frame.writeUInt32BE(1, info + 4);
  frame.writeUInt32BE(frames, info + 8);
  frame.write('LAME3.100', info + 12, 'latin1');
  frame.writeUIntBE((encoderDelay << 12) | padding, info + 12 + 21, 3);
  return Buffer.concat([frame, file]);
}

function countFrames(file: Buffer): number {
  let frames = 0;
  for (let at = 0; at + 4 <= file.length; at += frameLength(file, at)) frames += 1;
  return frames;
}

const bitrates = [0, 32, 40, 48, 56, 64, 80, 96, 112, 128, 160, 192, 224, 256, 320];

function frameLength(file: Buffer, at: number): number {
  const third = file[at + 2] ?? 0;
  const bitrate = bitrates[third >> 4] ?? 0;
  if (file[at] !== 0xff || bitrate === 0) throw new Error(`No MP3 frame begins at byte ${at}`);
  return Math.floor((144_000 * bitrate) / sampleRate) + ((third >> 1) & 1);
}
