using System.Text.Json.Serialization;

namespace QvSdk.Push;

/// <summary>A frame from the client to the server, which sends no answer to it.</summary>
public sealed class GatewayRequest
{
    public const string Subscribe = "subscribetopic";
    public const string Unsubscribe = "unsubscribetopic";

    [JsonPropertyName("action")]
    public string? Action { get; set; }

    /// <summary>The JSON of a <see cref="RegisterTopicProtocol"/> or an <see cref="UnregisterTopicProtocol"/>, as a text.</summary>
    [JsonPropertyName("data")]
    public string? Data { get; set; }
}
