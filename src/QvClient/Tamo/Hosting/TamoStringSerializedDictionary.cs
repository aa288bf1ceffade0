namespace QvSdk.Tamo.Hosting;

/// <summary>The form in which the settings are stored.</summary>
public sealed class TamoStringSerializedDictionary : TamoSerializedDictionary<string, string>;
