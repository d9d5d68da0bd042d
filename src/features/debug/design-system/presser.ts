import { showAlert } from '@/platform/alert';

/** What every sample does that has nothing better to do. */
export const presser = () => showAlert('Heyo');
