using QvApiModels.Json;

namespace QvSdk.Tamo;

/// <summary>A result that shows itself as JSON.</summary>
public abstract class TamoBaseResult
{
    public override string ToString() => WireJson.ToText<object>(this);
}
