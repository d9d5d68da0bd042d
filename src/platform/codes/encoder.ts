import { azteccode, drawingSVG, qrcode } from 'bwip-js/generic';

// Each gives an SVG text, without a margin.

/** Throws when the text is too long. */
export const renderAztec = (text: string) => azteccode({ bcid: 'azteccode', text }, drawingSVG());

/** Throws when the text is too long. */
export const renderQr = (text: string) => qrcode({ bcid: 'qrcode', text }, drawingSVG());
