using System.Text.Json.Serialization;
using QvApiModels.Common;
using QvApiModels.Json;

namespace QvApiModels.Notice;

/// <summary>A plain text notice and the time in which it is shown.</summary>
public sealed class Notice
{
    public long Id { get; set; }
    public string? NoticeTitle { get; set; }
    public string? NoticeMessage { get; set; }
    public long StartAt { get; set; }
    public long EndAt { get; set; }

    [JsonConverter(typeof(EnumByName))]
    public Region.Language Launguage { get; set; }

    public int Order { get; set; }
}
