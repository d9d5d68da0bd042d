import ExpoModulesCore
import PassKit

public class PassPresentationModule: Module {
  private var request: PKSuppressionRequestToken?

  public func definition() -> ModuleDefinition {
    Name("PassPresentationBridge")

    // The system grants this only to apps with Apple's entitlement for it.
    AsyncFunction("requestAutomaticPassPresentationSuppression") {
      self.endRequest()
      self.request = PKPassLibrary.requestAutomaticPassPresentationSuppression { _ in }
    }
    .runOnQueue(.main)

    AsyncFunction("endAutomaticPassPresentationSuppression") { self.endRequest() }
      .runOnQueue(.main)
  }

  private func endRequest() {
    guard let request else { return }
    PKPassLibrary.endAutomaticPassPresentationSuppression(withRequestToken: request)
    self.request = nil
  }
}
