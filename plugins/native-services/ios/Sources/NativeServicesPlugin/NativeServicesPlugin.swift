import Capacitor
import CoreBluetooth
import CoreLocation
import Foundation
import Network

/// The package's index.ts describes the methods. All state belongs to the main queue, which CoreLocation needs.
@objc(NativeServicesPlugin)
public class NativeServicesPlugin: CAPPlugin, CAPBridgedPlugin, CLLocationManagerDelegate {
    public let identifier = "NativeServicesPlugin"
    public let jsName = "NativeServices"
    public let pluginMethods: [CAPPluginMethod] = [
        CAPPluginMethod(name: "reset", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "startRanging", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "stopRanging", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "isBluetoothAllowed", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "isLocationPrecise", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "hasCompass", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "startCompass", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "stopCompass", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "connect", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "write", returnType: CAPPluginReturnPromise),
        CAPPluginMethod(name: "close", returnType: CAPPluginReturnPromise)
    ]

    private var connections: [String: TcpConnection] = [:]
    private var ranged: CLBeaconIdentityConstraint?
    private lazy var locationManager: CLLocationManager = {
        let manager = CLLocationManager()
        manager.delegate = self
        return manager
    }()

    @objc func reset(_ call: CAPPluginCall) {
        onMain(call) {
            self.range(nil)
            self.locationManager.stopUpdatingHeading()
            self.connections.values.forEach { $0.close() }
        }
    }

    @objc func isBluetoothAllowed(_ call: CAPPluginCall) {
        call.resolve(["value": CBManager.authorization == .allowedAlways])
    }

    @objc func isLocationPrecise(_ call: CAPPluginCall) {
        DispatchQueue.main.async {
            call.resolve(["value": self.locationManager.accuracyAuthorization == .fullAccuracy])
        }
    }

    // MARK: Beacons

    @objc func startRanging(_ call: CAPPluginCall) {
        guard let uuid = UUID(uuidString: call.getString("uuid") ?? "") else {
            return call.reject("The beacons' UUID is invalid")
        }
        onMain(call) { self.range(CLBeaconIdentityConstraint(uuid: uuid)) }
    }

    @objc func stopRanging(_ call: CAPPluginCall) {
        onMain(call) { self.range(nil) }
    }

    private func range(_ constraint: CLBeaconIdentityConstraint?) {
        if let old = ranged { locationManager.stopRangingBeacons(satisfying: old) }
        ranged = constraint
        if let new = constraint { locationManager.startRangingBeacons(satisfying: new) }
    }

    /// Ranging needs the location permission, which the visitor may give after it has started.
    public func locationManagerDidChangeAuthorization(_ manager: CLLocationManager) {
        range(ranged)
    }

    public func locationManager(_ manager: CLLocationManager,
                                didRange beacons: [CLBeacon],
                                satisfying beaconConstraint: CLBeaconIdentityConstraint) {
        for beacon in beacons {
            notifyListeners("beacon", data: [
                "uuid": beacon.uuid.uuidString,
                "major": beacon.major.intValue,
                "minor": beacon.minor.intValue,
                "rssi": beacon.rssi
            ])
        }
    }

    // MARK: Compass

    @objc func hasCompass(_ call: CAPPluginCall) {
        call.resolve(["value": CLLocationManager.headingAvailable()])
    }

    @objc func startCompass(_ call: CAPPluginCall) {
        onMain(call) { self.locationManager.startUpdatingHeading() }
    }

    @objc func stopCompass(_ call: CAPPluginCall) {
        onMain(call) { self.locationManager.stopUpdatingHeading() }
    }

    public func locationManager(_ manager: CLLocationManager, didUpdateHeading newHeading: CLHeading) {
        // A negative accuracy marks a heading as invalid.
        if newHeading.headingAccuracy >= 0 { notifyListeners("heading", data: ["heading": newHeading.magneticHeading]) }
    }

    // MARK: TCP

    @objc func connect(_ call: CAPPluginCall) {
        guard let id = call.getString("id"),
              let host = call.getString("host"),
              let number = UInt16(exactly: call.getInt("port") ?? -1),
              let port = NWEndpoint.Port(rawValue: number) else {
            return call.reject("A connection needs an id, a host and a port")
        }
        DispatchQueue.main.async {
            self.connections[id] = TcpConnection(
                host: host,
                port: port,
                opened: { call.resolve() },
                received: { bytes in self.notifyListeners("data", data: ["id": id, "bytes": bytes.base64EncodedString()]) },
                closed: { hadOpened in
                    self.connections[id] = nil
                    if !hadOpened { call.reject("The connection could not be opened") }
                    self.notifyListeners("closed", data: ["id": id])
                })
        }
    }

    @objc func write(_ call: CAPPluginCall) {
        guard let bytes = Data(base64Encoded: call.getString("bytes") ?? "") else {
            return call.reject("The bytes are not in Base64")
        }
        onMain(call) { self.connections[call.getString("id") ?? ""]?.write(bytes) }
    }

    @objc func close(_ call: CAPPluginCall) {
        onMain(call) { self.connections[call.getString("id") ?? ""]?.close() }
    }

    private func onMain(_ call: CAPPluginCall, _ work: @escaping () -> Void) {
        DispatchQueue.main.async {
            work()
            call.resolve()
        }
    }
}
