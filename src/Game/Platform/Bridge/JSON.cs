using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;

namespace Game.Platform.Bridge;

/// <summary>How the bridge reads and writes JSON. What an answer leaves out, or gives as null, keeps the record's default.</summary>
public static class JSON
{
    private static readonly JsonSerializerOptions Compact = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowReadingFromString,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepDefaults } },
    };

    private static readonly JsonSerializerOptions Indented = new(Compact) { WriteIndented = true };

    public static string ToJson(object value, bool prettyPrint = false) => JsonSerializer.Serialize(value, value.GetType(), prettyPrint ? Indented : Compact);

    public static object FromJson(string json, Type type) => JsonSerializer.Deserialize(json, type, Compact) ?? throw new JsonException($"There is no {type.Name} in the text.");

    /// <summary>Puts the values that the text has into an object, and leaves the others as they are.</summary>
    public static void FromJsonOverwrite(string json, object target)
    {
        using var document = JsonDocument.Parse(json);
        foreach (var property in Compact.GetTypeInfo(target.GetType()).Properties)
            if (document.RootElement.TryGetProperty(property.Name, out var value)) property.Set?.Invoke(target, value.Deserialize(property.PropertyType, Compact));
    }

    /// <summary>Reads a text of any layout into maps, lists, texts, numbers (long or double) and flags.</summary>
    /// <exception cref="InvalidCastException">The text holds something else than a <typeparamref name="T"/>.</exception>
    public static T FromJson<T>(string json)
    {
        using var document = JsonDocument.Parse(json);
        return (T)Plain(document.RootElement)!;
    }

    private static object? Plain(JsonElement element) => element.ValueKind switch
    {
        JsonValueKind.Object => element.EnumerateObject().ToDictionary(static member => member.Name, static member => Plain(member.Value)),
        JsonValueKind.Array => element.EnumerateArray().Select(Plain).ToList(),
        JsonValueKind.String => element.GetString(),
        JsonValueKind.Number => element.TryGetInt64(out long whole) ? whole : element.GetDouble(),
        JsonValueKind.True => true,
        JsonValueKind.False => false,
        _ => null,
    };

    private static void KeepDefaults(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object) return;
        foreach (var property in type.Properties)
            if (property.Set is { } set) property.Set = (target, value) =>
            {
                if (value is not null) set(target, value);
            };
    }
}
