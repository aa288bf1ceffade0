using System.Text.Json;
using System.Text.Json.Serialization;

namespace QvApiModels.Json;

/// <summary>The rule for all enumerations: written as numbers.</summary>
internal class EnumByNumber : JsonConverterFactory
{
    protected virtual bool WritesNames => false;

    public override bool CanConvert(Type typeToConvert) => typeToConvert.IsEnum && Enum.GetUnderlyingType(typeToConvert) == typeof(int);

    public override JsonConverter CreateConverter(Type typeToConvert, JsonSerializerOptions options) =>
        (JsonConverter)Activator.CreateInstance(typeof(EnumConverter<>).MakeGenericType(typeToConvert), args: WritesNames)!;
}
