package app.quenvalde.nativeservices;

import android.Manifest;
import android.bluetooth.BluetoothAdapter;
import android.bluetooth.BluetoothManager;
import android.content.pm.PackageManager;
import android.util.Base64;
import com.getcapacitor.JSObject;
import com.getcapacitor.Plugin;
import com.getcapacitor.PluginCall;
import com.getcapacitor.PluginMethod;
import com.getcapacitor.annotation.CapacitorPlugin;
import java.util.Map;
import java.util.concurrent.ConcurrentHashMap;

/** The package's index.ts describes the methods. On Android the Bluetooth plugin hears the beacons. */
@CapacitorPlugin(name = "NativeServices")
public class NativeServicesPlugin extends Plugin {

    private final Map<String, TcpConnection> connections = new ConcurrentHashMap<>();
    private Compass compass;
    private volatile boolean isCompassWanted;

    @Override
    public void load() {
        compass = new Compass(getContext(), heading -> tell("heading", new JSObject().put("heading", heading)));
    }

    @PluginMethod
    public void reset(PluginCall call) {
        endAll();
        call.resolve();
    }

    @PluginMethod
    public void isBluetoothOn(PluginCall call) {
        BluetoothManager manager = getContext().getSystemService(BluetoothManager.class);
        BluetoothAdapter adapter = manager == null ? null : manager.getAdapter();
        call.resolve(new JSObject().put("value", adapter != null && adapter.isEnabled()));
    }

    @PluginMethod
    public void isLocationAllowed(PluginCall call) {
        call.resolve(
            new JSObject()
                .put("fine", isGranted(Manifest.permission.ACCESS_FINE_LOCATION))
                .put("coarse", isGranted(Manifest.permission.ACCESS_COARSE_LOCATION))
        );
    }

    @PluginMethod
    public void hasCompass(PluginCall call) {
        call.resolve(new JSObject().put("value", compass.isAvailable()));
    }

    @PluginMethod
    public void startCompass(PluginCall call) {
        isCompassWanted = true;
        compass.start();
        call.resolve();
    }

    @PluginMethod
    public void stopCompass(PluginCall call) {
        isCompassWanted = false;
        compass.stop();
        call.resolve();
    }

    @PluginMethod
    public void connect(PluginCall call) {
        String id = call.getString("id", "");
        TcpConnection connection = new TcpConnection();
        connections.put(id, connection);
        connection.open(call.getString("host", ""), call.getInt("port", 0), new TcpConnection.Listener() {
            private boolean hasOpened;

            @Override
            public void opened() {
                hasOpened = true;
                call.resolve();
            }

            @Override
            public void received(byte[] bytes) {
                tell("data", new JSObject().put("id", id).put("bytes", Base64.encodeToString(bytes, Base64.NO_WRAP)));
            }

            @Override
            public void closed() {
                connections.remove(id);
                if (!hasOpened) call.reject("The connection could not be opened");
                tell("closed", new JSObject().put("id", id));
            }
        });
    }

    @PluginMethod
    public void write(PluginCall call) {
        TcpConnection connection = connections.get(call.getString("id", ""));
        if (connection != null) connection.write(Base64.decode(call.getString("bytes", ""), Base64.NO_WRAP));
        call.resolve();
    }

    @PluginMethod
    public void close(PluginCall call) {
        TcpConnection connection = connections.get(call.getString("id", ""));
        if (connection != null) connection.close();
        call.resolve();
    }

    /** Android leaves sensors on, and draining the battery, while the app is in the background. */
    @Override
    protected void handleOnPause() {
        compass.stop();
    }

    @Override
    protected void handleOnResume() {
        if (isCompassWanted) compass.start();
    }

    @Override
    protected void handleOnDestroy() {
        endAll();
    }

    private boolean isGranted(String permission) {
        return getContext().checkSelfPermission(permission) == PackageManager.PERMISSION_GRANTED;
    }

    private void endAll() {
        isCompassWanted = false;
        compass.stop();
        for (TcpConnection connection : connections.values()) connection.close();
    }

    /** Capacitor's lists of listeners are not thread-safe, so events are sent from the thread that changes them. */
    private void tell(String event, JSObject data) {
        execute(() -> notifyListeners(event, data));
    }
}
