import { getOperatorTime } from '@/core/api/operatorTime';

let isOperatorFollowed = true;

/** With false the phone's own clock counts. */
export function followOperator(isFollowed: boolean) {
  isOperatorFollowed = isFollowed;
}

/** The time by which tickets are valid, for code outside the components. */
export const getServerNow = () => (isOperatorFollowed ? getOperatorTime() : Date.now());
