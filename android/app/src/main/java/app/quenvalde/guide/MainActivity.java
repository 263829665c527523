package app.quenvalde.guide;

import com.getcapacitor.BridgeActivity;

public class MainActivity extends BridgeActivity {}
