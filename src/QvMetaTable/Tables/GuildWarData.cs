using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>How a guild war looks and sounds, by day or by night.</summary>
[CsvObject]
public sealed class GuildWarData
{
    public int Id { get; init; }
    public GuildWarBgType BgType { get; init; }
    [PictureName] public string? StageBg { get; init; }
    [PictureName] public string? IngameBg { get; init; }
    [MusicName] public string? Bgm { get; init; }
    public EventType ReferenceEventType { get; init; }
    public int ReferenceEventGroupNum { get; init; }
}
