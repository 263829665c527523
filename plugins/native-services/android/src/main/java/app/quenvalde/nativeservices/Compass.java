package app.quenvalde.nativeservices;

import android.content.Context;
import android.hardware.Sensor;
import android.hardware.SensorEvent;
import android.hardware.SensorEventListener;
import android.hardware.SensorManager;
import java.util.function.DoubleConsumer;

/** Tells where the phone's top points, in degrees clockwise from magnetic north. */
final class Compass implements SensorEventListener {

    private final SensorManager sensors;
    private final Sensor sensor;
    private final DoubleConsumer listener;

    Compass(Context context, DoubleConsumer listener) {
        this.listener = listener;
        sensors = (SensorManager) context.getSystemService(Context.SENSOR_SERVICE);
        // Both rest on the magnetic-field sensor; phones without a gyroscope have only the second.
        Sensor steady = sensors.getDefaultSensor(Sensor.TYPE_ROTATION_VECTOR);
        sensor = steady != null ? steady : sensors.getDefaultSensor(Sensor.TYPE_GEOMAGNETIC_ROTATION_VECTOR);
    }

    boolean isAvailable() {
        return sensor != null && sensors.getDefaultSensor(Sensor.TYPE_MAGNETIC_FIELD) != null;
    }

    void start() {
        if (isAvailable()) sensors.registerListener(this, sensor, SensorManager.SENSOR_DELAY_NORMAL);
    }

    void stop() {
        sensors.unregisterListener(this);
    }

    @Override
    public void onSensorChanged(SensorEvent event) {
        float[] rotation = new float[9];
        SensorManager.getRotationMatrixFromVector(rotation, event.values);
        float azimuth = SensorManager.getOrientation(rotation, new float[3])[0];
        listener.accept((Math.toDegrees(azimuth) + 360) % 360);
    }

    @Override
    public void onAccuracyChanged(Sensor changed, int accuracy) {}
}
