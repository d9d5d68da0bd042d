import { readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';

/** Else the library would ask the internet for it. */
const wasmPath = createRequire(import.meta.url).resolve('zxing-wasm/reader/zxing_reader.wasm');

/** What an inspector's scanner reads in a picture, such as a screenshot: the text of its Aztec or QR code. */
export async function readCode(png: Uint8Array): Promise<string | undefined> {
  const wasmBinary = new Uint8Array(await readFile(wasmPath)).buffer;
  prepareZXingModule({ overrides: { wasmBinary } });
  const [code] = await readBarcodes(png, { formats: ['Aztec', 'QRCode'] });
  return code?.text;
}
