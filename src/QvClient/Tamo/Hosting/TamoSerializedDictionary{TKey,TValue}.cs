using System.Text.Json.Serialization;

namespace QvSdk.Tamo.Hosting;

/// <summary>A map that is stored as two lists side by side. Of equal keys the later one wins.</summary>
public class TamoSerializedDictionary<TKey, TValue> : IJsonOnSerializing, IJsonOnDeserialized
    where TKey : notnull
{
    [JsonIgnore]
    public Dictionary<TKey, TValue> Map { get; } = [];

    [JsonInclude]
    [JsonPropertyName("keyData")]
    internal List<TKey> KeyData { get; set; } = [];

    [JsonInclude]
    [JsonPropertyName("valueData")]
    internal List<TValue> ValueData { get; set; } = [];

    void IJsonOnSerializing.OnSerializing()
    {
        KeyData = [.. Map.Keys];
        ValueData = [.. Map.Values];
    }

    void IJsonOnDeserialized.OnDeserialized()
    {
        Map.Clear();
        foreach ((TKey key, TValue value) in KeyData.Zip(ValueData))
        {
            Map[key] = value;
        }
    }
}
