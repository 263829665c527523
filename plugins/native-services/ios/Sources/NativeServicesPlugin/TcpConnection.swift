import Foundation
import Network

/// One TCP connection. It is used, and calls back, on the main queue.
final class TcpConnection {
    private let connection: NWConnection
    private var isOpen = false

    /// `closed` is the last call. It also comes when the connection could not be opened, and tells whether it had been.
    init(host: String,
         port: NWEndpoint.Port,
         opened: @escaping () -> Void,
         received: @escaping (Data) -> Void,
         closed: @escaping (Bool) -> Void) {
        let tcp = NWProtocolTCP.Options()
        tcp.noDelay = true
        tcp.connectionTimeout = 10
        connection = NWConnection(host: NWEndpoint.Host(host), port: port, using: NWParameters(tls: nil, tcp: tcp))
        connection.stateUpdateHandler = { state in
            switch state {
            case .ready:
                self.isOpen = true
                opened()
                self.receive(received)
            // A refused connection waits for a better network; the app has its own pauses between attempts.
            case .waiting, .failed:
                self.connection.cancel()
            case .cancelled:
                self.connection.stateUpdateHandler = nil
                closed(self.isOpen)
            default:
                break
            }
        }
        connection.start(queue: .main)
    }

    func write(_ bytes: Data) {
        connection.send(content: bytes, completion: .contentProcessed { error in
            if error != nil { self.connection.cancel() }
        })
    }

    /// Sends what has been written first, unless the peer has stopped reading.
    func close() {
        guard isOpen else { return connection.cancel() }
        connection.send(content: nil, contentContext: .finalMessage, isComplete: true, completion: .contentProcessed { _ in
            self.connection.cancel()
        })
        DispatchQueue.main.asyncAfter(deadline: .now() + 2) { self.connection.cancel() }
    }

    private func receive(_ received: @escaping (Data) -> Void) {
        connection.receive(minimumIncompleteLength: 1, maximumLength: 16_384) { bytes, _, isComplete, error in
            if let bytes = bytes, !bytes.isEmpty { received(bytes) }
            if isComplete || error != nil {
                self.connection.cancel()
            } else {
                self.receive(received)
            }
        }
    }
}
