internal import ExpoModulesCore
import Foundation

/// Keeps passport data out of the disk cache and the backups of iOS. Nobody calls it: Expo creates it at the start.
class PrivateDataModule: Module {
  func definition() -> ModuleDefinition {
    Name("PrivateDataModule")

    OnCreate {
      URLCache.shared.diskCapacity = 0
      // After a failure the next start tries again.
      try? self.excludeDatabaseFromBackup()
    }
  }

  private func excludeDatabaseFromBackup() throws {
    // The folder of expo-sqlite, which makes it only when the first database is opened.
    guard var folder = appContext?.config.documentDirectory?.appendingPathComponent("SQLite") else {
      return
    }
    try FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
    var values = URLResourceValues()
    values.isExcludedFromBackup = true
    try folder.setResourceValues(values)
  }
}
