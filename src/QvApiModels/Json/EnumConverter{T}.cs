using System.Runtime.CompilerServices;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace QvApiModels.Json;

/// <summary>Reads a number, also one without a name, or a name in any letter case. Keys of maps are written as names.</summary>
internal sealed class EnumConverter<T>(bool writesNames) : JsonConverter<T>
    where T : struct, Enum
{
    public override T Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.String ? Parse(reader.GetString()!) : Unsafe.BitCast<int, T>(reader.GetInt32());

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
    {
        if (writesNames && Enum.GetName(value) is { } name)
        {
            writer.WriteStringValue(name);
        }
        else
        {
            writer.WriteNumberValue(Unsafe.BitCast<T, int>(value));
        }
    }

    public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => Parse(reader.GetString()!);

    public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WritePropertyName(value.ToString());

    // The framework would take "Sub,Side" for a set of flags, which none of ours is.
    private static T Parse(string text) =>
        !text.Contains(',') && Enum.TryParse(text, ignoreCase: true, out T value) ? value : throw new JsonException($"Not a name of {typeof(T).Name}.");
}
