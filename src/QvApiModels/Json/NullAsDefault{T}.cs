using System.Text.Json;
using System.Text.Json.Serialization;

namespace QvApiModels.Json;

/// <summary>Reads null as 0 or false.</summary>
internal sealed class NullAsDefault<T> : JsonConverter<T>
{
    public override T? Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        reader.TokenType == JsonTokenType.Null ? default : JsonSerializer.Deserialize<T>(ref reader, options);

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => JsonSerializer.Serialize(writer, value, options);
}
