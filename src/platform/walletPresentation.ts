export { keepWalletAway } from '../../modules/pass-presentation';
