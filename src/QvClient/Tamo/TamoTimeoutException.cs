namespace QvSdk.Tamo;

/// <summary>A task took longer than its caller would wait. It may still be running.</summary>
public sealed class TamoTimeoutException() : TamoException("Timeout");
