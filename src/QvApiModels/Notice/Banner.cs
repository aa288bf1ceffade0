using System.Text.Json.Serialization;
using QvApiModels.Common;
using QvApiModels.Json;

namespace QvApiModels.Notice;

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
    public string? Shortcut { get; set; }
    public string? Link { get; set; }
}
