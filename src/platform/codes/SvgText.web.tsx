export const SvgText = ({ svg }: { svg: string }) => (
  <img
    src={`data:image/svg+xml,${encodeURIComponent(svg)}`}
    alt=""
    decoding="sync"
    style={{ width: '100%', height: '100%', objectFit: 'contain' }}
  />
);
