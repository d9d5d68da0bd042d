package no.kelvora.store;

import com.facebook.react.modules.network.NetworkingModule;
import com.facebook.react.modules.websocket.WebSocketModule;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.Interceptor;
import okhttp3.MediaType;
import okhttp3.Request;
import okhttp3.RequestBody;
import okhttp3.Response;
import okio.BufferedSink;

/**
 * When a connection is lost before the answer, OkHttp sends the request again by itself. One with a body may have
 * arrived already, and would buy a second ticket.
 */
public final class SendOnce implements Interceptor {
  private static final int LONGEST_SILENCE_S = 30;
  private static final int MOST_AT_ONCE = 20;

  public static void install() {
    NetworkingModule.setCustomClientBuilder(
        client -> {
          client.addInterceptor(new SendOnce());
          // Otherwise OkHttp keeps to a connection that a dead spot has taken, and no request gets an answer any more.
          // Much shorter, and a photo on a slow line would pass for silence.
          client.pingInterval(LONGEST_SILENCE_S, TimeUnit.SECONDS);
          // On a stalled line five requests would keep all others waiting, whose time does not even run yet.
          client.build().dispatcher().setMaxRequestsPerHost(MOST_AT_ONCE);
        });
    // A live vehicle would stand still on the map for good.
    WebSocketModule.setCustomClientBuilder(
        client -> client.pingInterval(LONGEST_SILENCE_S, TimeUnit.SECONDS));
  }

  @Override
  public Response intercept(Chain chain) throws IOException {
    Request request = chain.request();
    RequestBody body = request.body();
    if (body == null) return chain.proceed(request);
    return chain.proceed(request.newBuilder().method(request.method(), new BodyForOnce(body)).build());
  }

  private static final class BodyForOnce extends RequestBody {
    private final RequestBody body;

    BodyForOnce(RequestBody body) {
      this.body = body;
    }

    @Override
    public boolean isOneShot() {
      return true;
    }

    @Override
    public MediaType contentType() {
      return body.contentType();
    }

    @Override
    public long contentLength() throws IOException {
      return body.contentLength();
    }

    @Override
    public void writeTo(BufferedSink sink) throws IOException {
      body.writeTo(sink);
    }
  }
}
