using System.Numerics;
using QvMetaTable.CsvSerializer;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables.Client;

/// <summary>An NPC who stands on a lobby screen and speaks.</summary>
[CsvObject]
public sealed class UINpcSettingData
{
    public int Id { get; init; }

    /// <summary>The figure, a row of <see cref="NpcSpineViewData"/>.</summary>
    [RowKey("npc_spine_data")] public int NpcSpineId { get; init; }
    [StringKey] public string? StrName { get; init; }
    public float PosX { get; init; }
    public float PosY { get; init; }
    public float Scale { get; init; }
    public bool InverseHorizontal { get; init; }

    /// <summary>What the NPC says. Empty lines are skipped.</summary>
    [CsvCompoundListColumn(9, 1)]
    public ScriptId[] Scripts { get; init; } = [];

    public Vector2 Pos => new(PosX, PosY);
    public Vector2 LocalScale => new(Scale);

    /// <summary>One of the <see cref="Scripts"/>.</summary>
    [CsvCompoundObject]
    public sealed class ScriptId
    {
        [CsvColumn("Script")]
        [ScriptKey] public string? Script { get; init; }
    }
}
