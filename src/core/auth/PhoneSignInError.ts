export type PhoneSignInError =
  | 'invalid_phone'
  | 'invalid_code'
  | 'session_expired'
  | 'too_many_attempts'
  | 'unknown_error';
