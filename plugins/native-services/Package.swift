// swift-tools-version: 5.9
import PackageDescription

// Capacitor derives the names of the package and its library from the name in package.json.
let package = Package(
    name: "QuenvaldeNativeServices",
    platforms: [.iOS(.v15)],
    products: [
        .library(name: "QuenvaldeNativeServices", targets: ["NativeServicesPlugin"])
    ],
    dependencies: [
        .package(url: "https://github.com/ionic-team/capacitor-swift-pm.git", from: "8.0.0")
    ],
    targets: [
        .target(
            name: "NativeServicesPlugin",
            dependencies: [
                .product(name: "Capacitor", package: "capacitor-swift-pm"),
                .product(name: "Cordova", package: "capacitor-swift-pm")
            ],
            path: "ios/Sources/NativeServicesPlugin")
    ]
)
