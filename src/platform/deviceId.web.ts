export const readDeviceId = async () => 'browser';
