import ExpoModulesCore
import WidgetKit

public class WidgetUpdaterModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WidgetUpdaterBridge")

    Function("refreshWidgets") {
      WidgetCenter.shared.reloadAllTimelines()
    }
  }
}
