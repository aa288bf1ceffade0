using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A group of block colours on a board.</summary>
[CsvObject]
public sealed class BlockData
{
    public int Id { get; init; }
    public bool Random { get; init; }
    public bool Red { get; init; }
    public bool Blue { get; init; }
    public bool Green { get; init; }
    public bool Yellow { get; init; }
    public bool Purple { get; init; }
    public int BlockSkill { get; init; }
}
