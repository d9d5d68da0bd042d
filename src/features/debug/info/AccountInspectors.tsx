import { useAuthContext } from '@/core/auth/AuthContext';
import { ThemeText } from '@/ui/components/ThemeText';
import { Inspector } from './Inspector';
import { MapValue } from './MapEntry';

/** With these anybody could act as the traveller. */
const secretFields = ['accessToken', 'refreshToken'];

const withoutSecrets = (record: object) =>
  JSON.parse(JSON.stringify(record), (field, value) => (secretFields.includes(field) ? undefined : value));

/** Who uses the app, as Firebase tells it, and what the operator says of them. */
export function AccountInspectors() {
  const { user, idTokenResult } = useAuthContext().debug;
  const { token: _token, ...claims } = idTokenResult ?? {};
  return (
    <>
      <Inspector title="Firebase Auth user info">
        {user ? <MapValue value={withoutSecrets(user)} /> : null}
      </Inspector>
      <Inspector title="Firebase Auth user claims">
        {idTokenResult ? <MapValue value={claims} /> : <ThemeText>No id token</ThemeText>}
      </Inspector>
    </>
  );
}
