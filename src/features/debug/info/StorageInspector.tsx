import { useEffect, useState } from 'react';
import { WIDGETS_APP_GROUP } from '@/core/local-config/setupConfig';
import { TRAVEL_TOKEN_KEY, storage } from '@/core/storage/storage';
import { Inspector } from './Inspector';
import { MapEntry } from './MapEntry';

/** What the phone had stored when the page was opened, but for the key of the travel token. */
export function StorageInspector() {
  const [pairs, setPairs] = useState<[string, string | undefined][]>();
  useEffect(() => {
    void storage.getAll().then(setPairs);
  }, []);
  return (
    <Inspector title="Storage">
      <MapEntry title="app_group_name" value={WIDGETS_APP_GROUP} />
      {pairs
        ?.filter(([key]) => key !== TRAVEL_TOKEN_KEY)
        .map(([key, text]) => (
          <MapEntry key={key} title={key} value={text} />
        ))}
    </Inspector>
  );
}
