package com.flybrevan.mobile

import com.facebook.react.modules.network.OkHttpClientFactory
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import okhttp3.Interceptor
import okhttp3.MediaType
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink

/** Sets how Android creates the app's HTTP clients. No code calls this module. Expo creates it before the first client. */
class HttpClientModule : Module() {
  init {
    // `OnCreate` would be too late. By then, Expo's `fetch` already has its client.
    OkHttpClientProvider.setOkHttpClientFactory(
      OkHttpClientFactory {
        // Do not pass a context. With one, the builder adds a cache, which would store bookings with passport data on disk.
        OkHttpClientProvider.createClientBuilder()
          .addInterceptor(SendBodiesOnce)
          .addInterceptor(ReceiveWholeBodies)
          .build()
      }
    )
  }

  override fun definition() = ModuleDefinition {
    Name("HttpClientModule")
  }
}

/** By default, OkHttp repeats a request if its connection fails, so one press could pay twice. It never repeats one-shot bodies. */
private object SendBodiesOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    return chain.proceed(request.newBuilder().method(request.method, OneShotBody(body)).build())
  }
}

private class OneShotBody(private val body: RequestBody) : RequestBody() {
  override fun isOneShot(): Boolean = true

  override fun contentType(): MediaType? = body.contentType()

  override fun contentLength(): Long = body.contentLength()

  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
}

/**
 * If the connection breaks during a response, Expo's `fetch` returns the part that has arrived, as if it were complete. With this
 * interceptor, the request fails. See https://github.com/expo/expo/issues/50213.
 */
private object ReceiveWholeBodies : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val response = chain.proceed(chain.request())
    // Waits for the end of the body, and throws if the connection breaks. `fetch` can still read the body afterwards.
    response.body?.source()?.request(Long.MAX_VALUE)
    return response
  }
}
