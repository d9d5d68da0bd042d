import { SvgXml } from 'react-native-svg';

/** A drawing that comes as a text. It fills its box as far as its shape allows. */
export const SvgText = ({ svg }: { svg: string }) => <SvgXml xml={svg} width="100%" height="100%" />;
