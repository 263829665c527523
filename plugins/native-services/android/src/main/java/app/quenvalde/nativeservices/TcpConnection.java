package app.quenvalde.nativeservices;

import java.io.IOException;
import java.io.InputStream;
import java.net.InetSocketAddress;
import java.net.Socket;
import java.util.Arrays;
import java.util.concurrent.ExecutorService;
import java.util.concurrent.Executors;
import java.util.concurrent.RejectedExecutionException;
import java.util.concurrent.TimeUnit;

/** One TCP connection. No method blocks its caller. It imports nothing of Android, so any JDK can run it. */
final class TcpConnection {

    /** Called on the connection's reading thread. */
    interface Listener {
        void opened();

        void received(byte[] bytes);

        /** The last call. It also comes when the connection could not be opened. */
        void closed();
    }

    private static final int CONNECT_TIMEOUT_MS = 10_000;
    private static final int FLUSH_TIMEOUT_MS = 2_000;

    private final Socket socket = new Socket();
    private final ExecutorService writer = Executors.newSingleThreadExecutor();

    void open(String host, int port, Listener listener) {
        new Thread(() -> read(host, port, listener), "tcp-reader").start();
    }

    void write(byte[] bytes) {
        try {
            writer.execute(() -> {
                try {
                    socket.getOutputStream().write(bytes);
                } catch (IOException failure) {
                    closeSocket();
                }
            });
        } catch (RejectedExecutionException alreadyClosed) {
            // The listener learns of the end through closed().
        }
    }

    /** Sends what has been written first, unless the peer has stopped reading. */
    void close() {
        writer.shutdown();
        new Thread(() -> {
            try {
                writer.awaitTermination(FLUSH_TIMEOUT_MS, TimeUnit.MILLISECONDS);
            } catch (InterruptedException interrupted) {
                Thread.currentThread().interrupt();
            }
            closeSocket();
        }, "tcp-closer").start();
    }

    private void read(String host, int port, Listener listener) {
        try {
            socket.setTcpNoDelay(true);
            socket.connect(new InetSocketAddress(host, port), CONNECT_TIMEOUT_MS);
            listener.opened();
            InputStream input = socket.getInputStream();
            byte[] buffer = new byte[16_384];
            for (int length; (length = input.read(buffer)) != -1; ) {
                listener.received(Arrays.copyOf(buffer, length));
            }
        } catch (IOException | IllegalArgumentException ended) {
            // Refused, lost, closed from this side, or a port out of range: each ends in closed().
        } finally {
            writer.shutdownNow();
            closeSocket();
            listener.closed();
        }
    }

    private void closeSocket() {
        try {
            socket.close();
        } catch (IOException ignored) {
            // The socket is released all the same.
        }
    }
}
