export { refreshWidgets } from '../../modules/widget-updater';
