package no.kelvora.store.widgetupdater

import android.appwidget.AppWidgetManager
import android.content.Intent
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class WidgetUpdaterModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WidgetUpdaterBridge")

    Function("refreshWidgets") {
      appContext.reactContext?.let { context ->
        val widgets = AppWidgetManager.getInstance(context)
        widgets.installedProviders
          .map { it.provider }
          .filter { it.packageName == context.packageName }
          .forEach { provider ->
            context.sendBroadcast(
              Intent(AppWidgetManager.ACTION_APPWIDGET_UPDATE)
                .setComponent(provider)
                .putExtra(AppWidgetManager.EXTRA_APPWIDGET_IDS, widgets.getAppWidgetIds(provider))
            )
          }
      }
    }
  }
}
