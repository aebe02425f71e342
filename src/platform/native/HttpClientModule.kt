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

/** Tells Android how to make the app's HTTP clients. Nobody calls it: Expo creates it before any of them. */
class HttpClientModule : Module() {
  init {
    // In `OnCreate` it would be too late: by then Expo's `fetch` has its client.
    OkHttpClientProvider.setOkHttpClientFactory(
      OkHttpClientFactory {
        // Given a context, the builder adds a cache, which would keep bookings with passport data on disk.
        OkHttpClientProvider.createClientBuilder().addInterceptor(SendBodiesOnce).build()
      }
    )
  }

  override fun definition() = ModuleDefinition {
    Name("HttpClientModule")
  }
}

/** OkHttp repeats a request by itself when its connection dies: one press, two payments. It spares one-shot bodies. */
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
