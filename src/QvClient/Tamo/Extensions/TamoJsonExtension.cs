using QvApiModels.Json;

namespace QvSdk.Tamo.Extensions;

/// <summary>JSON by the same rules as on the wire.</summary>
public static class TamoJsonExtension
{
    public static T? FromJson<T>(this string json) => WireJson.Read<T>(json);

    public static string ToJson<TKey, TValue>(this IDictionary<TKey, TValue> map) => WireJson.ToText(map);

    public static string ToJsonArray<T>(this IEnumerable<T> list) => WireJson.ToText(list);
}
