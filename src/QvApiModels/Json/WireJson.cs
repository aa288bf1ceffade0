using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using QvApiModels.Endpoints;

namespace QvApiModels.Json;

/// <summary>
/// The JSON rules of the wire, for client and server alike. Keys are the members' names, read in any letter case; nulls are written;
/// enumerations are written as numbers and read as numbers or names. What cannot be read throws a <see cref="JsonException"/>.
/// </summary>
public static class WireJson
{
    public static JsonSerializerOptions Options { get; } = CreateOptions();

    public static byte[] ToBytes<T>(T record) => JsonSerializer.SerializeToUtf8Bytes(record, Options);

    public static string ToText<T>(T record) => JsonSerializer.Serialize(record, Options);

    public static T? Read<T>(ReadOnlySpan<byte> utf8)
    {
        // Files of the content host may come from an editor that marks them.
        ReadOnlySpan<byte> byteOrderMark = "\uFEFF"u8;
        return JsonSerializer.Deserialize<T>(utf8.StartsWith(byteOrderMark) ? utf8[byteOrderMark.Length..] : utf8, Options);
    }

    public static T? Read<T>(string text) => JsonSerializer.Deserialize<T>(text, Options);

    /// <summary>Turns what a member of type object received into the record that the reader expects there.</summary>
    public static T? FromOpenValue<T>(object? value) => Read<T>(ToBytes(value));

    /// <summary>Reads an empty answer to each question. The first time takes far longer than any later one, so do it while nobody waits.</summary>
    public static void Prepare()
    {
        foreach (Endpoint question in EndpointTable.All.Where(static endpoint => !endpoint.Acts))
        {
            JsonSerializer.Deserialize("{}", typeof(QvResponse<>).MakeGenericType(question.AnswerType), Options);
        }
    }

    private static JsonSerializerOptions CreateOptions()
    {
        var options = new JsonSerializerOptions
        {
            IncludeFields = true,
            PropertyNameCaseInsensitive = true,

            // The text never lands in a web page, and four of our five languages would double in size.
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { AllowEmptyEnvelope } },
            Converters = { new EnumByNumber(), new FractionConverter<float>(), new FractionConverter<double>(), new OpenValueConverter() },
        };
        options.MakeReadOnly();
        return options;
    }

    /// <summary>A null where a number or flag belongs is an error everywhere but in the envelope's value, which a refusal leaves null.</summary>
    private static void AllowEmptyEnvelope(JsonTypeInfo info)
    {
        if (!info.Type.IsGenericType || info.Type.GetGenericTypeDefinition() != typeof(QvResponse<>))
        {
            return;
        }

        JsonPropertyInfo value = info.Properties.First(property => property.Name == nameof(QvResponse<>.Value));
        if (value.PropertyType.IsValueType)
        {
            value.CustomConverter = (JsonConverter)Activator.CreateInstance(typeof(NullAsDefault<>).MakeGenericType(value.PropertyType))!;
        }
    }
}
