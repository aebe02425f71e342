internal import ExpoModulesCore
import Foundation

/// Keeps private data out of the disk cache and the backups of iOS. No code calls this module. Expo creates it when the app
/// starts.
class PrivateDataModule: Module {
  func definition() -> ModuleDefinition {
    Name("PrivateDataModule")

    OnCreate {
      URLCache.shared.diskCapacity = 0
      // If this fails, the next start of the app tries again.
      try? self.excludeDatabaseFromBackup()
    }
  }

  private func excludeDatabaseFromBackup() throws {
    // expo-sqlite stores its databases in this folder, but creates the folder only when the first database is opened.
    guard var folder = appContext?.config.documentDirectory?.appendingPathComponent("SQLite") else {
      return
    }
    try FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
    var values = URLResourceValues()
    values.isExcludedFromBackup = true
    try folder.setResourceValues(values)
  }
}
