import { setTimeout as wait } from 'node:timers/promises';
import type { HostView } from './hostView';
import { askFor, toResponse } from './permissions';
import type { Modules, Phone } from './phone';

/** One grey point. */
const PICTURE = {
  uri: 'file:///cache/picture.png',
  width: 1,
  height: 1,
  base64: 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAAAAAA6fptVAAAACklEQVR4nGNoAAAAggCBd81ytgAAAABJRU5ErkJggg==',
};

const TIME_TO_START_MS = 500;
const TIME_TO_CHOOSE_MS = 300;
/** Those whose camera takes pictures by now. */
const readyPhones = new WeakSet<Phone>();

export const isCamera = ({ type }: HostView) => type === 'ViewManagerAdapter_ExpoCamera';

/** For a view that has come onto the screen, and is told what becomes of its camera. */
export async function startCamera(phone: Phone, tell: (event: string, content?: object) => void) {
  readyPhones.delete(phone);
  await wait(TIME_TO_START_MS);
  if (phone.isCameraBroken) {
    if (phone.platform === 'ios') tell('topMountError', { message: 'The camera could not be started' });
    return;
  }
  readyPhones.add(phone);
  tell('topCameraReady');
}

/** The camera, what changes pictures, and the files that they are kept in. */
export const createPictureModules = (phone: Phone): Modules => ({
  ExpoCamera: {
    getCameraPermissionsAsync: async () => toResponse(phone.permissions.camera),
    requestCameraPermissionsAsync: async () => toResponse(await askFor(phone, 'camera')),
    ViewPrototypes: {
      ExpoCamera: {
        async takePicture() {
          if (!readyPhones.has(phone)) phone.fail('The camera is still starting: a picture may end the app');
          return PICTURE;
        },
      },
    },
  },
  ExpoImageManipulator: { Context: ChangedPicture, manipulate: () => new ChangedPicture() },
  ExpoLinearGradient: { ViewPrototypes: {} },
  FileSystem: { ...createFileSystem(phone.texts), pickFileAsync: () => choosePicture(phone) },
});

/** On Android another app lets the traveller choose, and gives the picture before this one is in front again. */
async function choosePicture({ platform, emit }: Phone) {
  if (platform === 'ios') return PICTURE;
  emit('appStateDidChange', { app_state: 'background' });
  await wait(TIME_TO_CHOOSE_MS);
  setTimeout(() => emit('appStateDidChange', { app_state: 'active' }));
  return PICTURE;
}

/** Takes all changes and makes none. */
class ChangedPicture {
  crop = () => this;
  resize = () => this;
  rotate = () => this;
  flip = () => this;
  renderAsync = async () => this;
  saveAsync = async () => PICTURE;
  release() {}
}

function createFileSystem(texts: Phone['texts']) {
  class NativePath {
    constructor(readonly uri: string) {}
    validatePath() {}
    create() {}
    get exists() {
      return texts.has(this.uri);
    }
    delete() {
      texts.delete(this.uri);
    }
  }
  class NativeFile extends NativePath {
    textSync() {
      const text = texts.get(this.uri);
      if (text === undefined) throw new Error(`There is no file ${this.uri}`);
      return text;
    }
    async text() {
      return this.textSync();
    }
    async base64() {
      return this.uri === PICTURE.uri ? PICTURE.base64 : Buffer.from(this.textSync()).toString('base64');
    }
    write(text: string) {
      texts.set(this.uri, text);
    }
  }
  return {
    documentDirectory: 'file:///documents/',
    cacheDirectory: 'file:///cache/',
    FileSystemFile: NativeFile,
    FileSystemDirectory: NativePath,
  };
}
