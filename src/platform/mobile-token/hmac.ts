import { CryptoDigestAlgorithm, digest } from 'expo-crypto';

const BLOCK_SIZE = 64;

/** The HMAC-SHA256 of an ASCII text, as hexadecimal digits. The key has at most 64 characters. */
export async function hmac(key: string, text: string) {
  const pad = (filler: number) =>
    Array.from({ length: BLOCK_SIZE }, (_, index) => (key.charCodeAt(index) || 0) ^ filler);
  const inner = await hash([...pad(0x36), ...toBytes(text)]);
  return toHex(await hash([...pad(0x5c), ...inner]));
}

const hash = async (bytes: number[]) =>
  new Uint8Array(await digest(CryptoDigestAlgorithm.SHA256, Uint8Array.from(bytes)));

const toBytes = (text: string) => Array.from(text, (character) => character.charCodeAt(0));

const toHex = (bytes: Uint8Array) => Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
