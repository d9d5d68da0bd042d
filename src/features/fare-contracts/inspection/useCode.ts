import { useMemo } from 'react';
import { useCodeEncoder } from '@/platform/codes/useCodeEncoder';

export type CodeKind = 'aztec' | 'qr';

/** A text as the drawing that scanners read; nothing until it is made. */
export function useCode(kind: CodeKind, text: string | null | undefined) {
  const { script: encoder } = useCodeEncoder();
  // Encoding takes longer than all the rest of a screen.
  return useMemo(() => {
    if (!encoder || !text) return;
    return kind === 'aztec' ? encoder.renderAztec(text) : encoder.renderQr(text);
  }, [encoder, kind, text]);
}
