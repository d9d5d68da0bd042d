/* Runs inside the phone's own world before the app, and holds what must be made of that world's own classes. */
globalThis.inside = {
  Array,
  Error,
  Object,
  Promise,

  /** Lets the app's clock go differently from this machine's. */
  setClock(now) {
    globalThis.Date = new Proxy(Date, {
      construct: (RealDate, args, newClass) =>
        Reflect.construct(RealDate, args.length > 0 ? args : [now()], newClass),
      get: (RealDate, key) => (key === 'now' ? now : RealDate[key]),
    });
  },

  createTextEncoder: (encode) =>
    class TextEncoder {
      encode(text = '') {
        return new Uint8Array(encode(text));
      }
    },

  createExpo(load) {
    class EventEmitter {
      listeners = {};
      of(event) {
        return (this.listeners[event] ??= new Set());
      }
      addListener(event, listener) {
        this.of(event).add(listener);
        return { remove: () => this.of(event).delete(listener) };
      }
      removeListener(event, listener) {
        this.of(event).delete(listener);
      }
      emit(event, ...content) {
        this.of(event).forEach((listener) => listener(...content));
      }
    }
    class NativeModule extends EventEmitter {}
    class SharedObject extends EventEmitter {
      release() {}
    }
    class SharedRef extends SharedObject {}

    /** The two classes below are the phone's `fetch`. */
    class NativeResponse extends SharedObject {
      get _rawHeaders() {
        return this.answer.headers;
      }
      get status() {
        return this.answer.status;
      }
      get url() {
        return this.answer.url;
      }
      async text() {
        return this.answer.text;
      }
    }
    class NativeRequest {
      constructor(response) {
        this.response = response;
      }
      async start(url, options, body) {
        this.response.answer = await load(url, options, body);
      }
      cancel() {}
    }
    return {
      EventEmitter,
      NativeModule,
      SharedObject,
      SharedRef,
      fetchModule: { NativeRequest, NativeResponse },
    };
  },
};
