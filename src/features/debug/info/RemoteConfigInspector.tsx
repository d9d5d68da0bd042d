import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { Inspector } from './Inspector';
import { MapValue } from './MapEntry';

export const RemoteConfigInspector = () => (
  <Inspector title="Remote config">
    <MapValue value={useRemoteConfigContext()} />
  </Inspector>
);
