using System.Text.Json.Serialization;
using QvApiModels.Auth;

namespace Game.Services.Delivery;

/// <summary>A notice that the game is closed, from the content host's list.</summary>
public sealed record MaintenanceInfo
{
    /// <summary>In Unix milliseconds, as the end.</summary>
    [JsonPropertyName("startDt")] public long StartDt { get; init; }

    [JsonPropertyName("endDt")] public long EndDt { get; init; }

    [JsonPropertyName("storeType")] public StoreType StoreType { get; init; }

    [JsonPropertyName("messageType")] public MessageType MessageType { get; init; }

    [JsonPropertyName("message")] public string? Message { get; init; }
}
