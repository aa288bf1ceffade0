using System.Text.Json.Serialization;
using QvApiModels.Common;
using QvApiModels.Json;

namespace QvApiModels.Notice;

/// <summary>A picture that leads somewhere. A lower order comes first.</summary>
public sealed class Banner
{
    public long Id { get; set; }

    [JsonConverter(typeof(EnumByName))]
    public BannerType BannerType { get; set; }

    public string? BannerImageUrl { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }

    [JsonConverter(typeof(EnumByName))]
    public Region.Language Launguage { get; set; }

    public int Order { get; set; }

    /// <summary>A place in the game.</summary>
    public string? Shortcut { get; set; }

    /// <summary>An address outside the game.</summary>
    public string? Link { get; set; }
}
