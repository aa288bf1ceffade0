namespace QvSdk.Tamo;

/// <summary>The player or the program called an operation off.</summary>
public sealed class TamoCancelException(string message = "Cancel") : TamoException(message);
