import { useEffect, useState } from 'react';
import { WIDGETS_APP_GROUP } from '@/core/local-config/setupConfig';
import { isSecret, storage } from '@/core/storage/storage';
import { Inspector } from './Inspector';
import { MapEntry } from './MapEntry';

/** What the phone had stored when the page was opened, but for secrets. */
export function StorageInspector() {
  const [pairs, setPairs] = useState<[string, string | undefined][]>();
  useEffect(() => {
    void storage.getAll().then(setPairs);
  }, []);
  return (
    <Inspector title="Storage">
      <MapEntry title="app_group_name" value={WIDGETS_APP_GROUP} />
      {pairs
        ?.filter(([key]) => !isSecret(key))
        .map(([key, text]) => (
          <MapEntry key={key} title={key} value={text} />
        ))}
    </Inspector>
  );
}
