using System.Globalization;
using System.Numerics;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace QvApiModels.Json;

/// <summary>Writes a whole float as "2.0", so that a reader without a schema does not take it for an integer.</summary>
internal sealed class FractionConverter<T> : JsonConverter<T>
    where T : struct, IFloatingPointIeee754<T>
{
    public override T Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) => Finite(T.CreateTruncating(reader.GetDouble()));

    public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options)
    {
        string text = Finite(value).ToString("R", CultureInfo.InvariantCulture);
        if (!text.Contains('.'))
        {
            int exponent = text.IndexOf('E');
            text = text.Insert(exponent < 0 ? text.Length : exponent, ".0");
        }

        writer.WriteRawValue(text, skipInputValidation: true);
    }

    private static T Finite(T value) => T.IsFinite(value) ? value : throw new JsonException($"JSON has no number for {value}.");
}
