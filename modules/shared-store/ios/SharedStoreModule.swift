import ExpoModulesCore

/// Tells the app's own keys from those of the system.
private let prefix = "orv/"

final class NoAppGroupException: GenericException<String> {
  override var reason: String { "The app does not belong to the group \(param)" }
}

public class SharedStoreModule: Module {
  private var store = UserDefaults.standard

  public func definition() -> ModuleDefinition {
    Name("SharedStore")

    AsyncFunction("setAppGroupName") { (name: String) in
      guard FileManager.default.containerURL(forSecurityApplicationGroupIdentifier: name) != nil,
        let shared = UserDefaults(suiteName: name)
      else { throw NoAppGroupException(name) }
      self.store = shared
    }

    AsyncFunction("getItems") { (keys: [String]) -> [String?] in
      keys.map { self.store.string(forKey: prefix + $0) }
    }

    AsyncFunction("setItem") { (key: String, value: String) in
      self.store.set(value, forKey: prefix + key)
    }

    AsyncFunction("removeItem") { (key: String) in
      self.store.removeObject(forKey: prefix + key)
    }

    AsyncFunction("getAllKeys") { () -> [String] in
      self.store.dictionaryRepresentation().keys
        .filter { $0.hasPrefix(prefix) }
        .map { String($0.dropFirst(prefix.count)) }
    }
  }
}
