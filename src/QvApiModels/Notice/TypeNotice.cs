/*
 * Describes a notice by its title, its ContentsData blocks, its language and the time in which it
 * is shown. TypeNoticeResponse delivers such notices in separate event and system lists.
 */
using System.Text.Json.Serialization;
using QvApiModels.Common;
using QvApiModels.Json;

namespace QvApiModels.Notice;

/// <summary>A notice made of blocks. A higher order comes first.</summary>
public sealed class TypeNotice
{
    public long Id { get; set; }
    public NoticeType Type { get; set; }
    public string? TitleText { get; set; }
    public string? TitleImageUrl { get; set; }
    public List<ContentsData>? Contents { get; set; }
    public int Order { get; set; }

    /// <summary>
    /// This enum has its own by-name converter; Type above has none and follows the serializer's
    /// settings.
    /// </summary>
    [JsonConverter(typeof(EnumByName))]
    public Region.Language Language { get; set; }

    public long StartAt { get; set; }
    public long EndAt { get; set; }
}
