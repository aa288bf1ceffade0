using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>A helper who joins a battle with boosts and special blocks.</summary>
[CsvObject]
public sealed partial class HelperData
{
    public int Id { get; init; }
    public BirthGrade BirthGrade { get; init; }

    /// <summary>The boosts that the helper carries.</summary>
    [CsvCompoundListColumn(3, 1)]
    public Boost[] Boosts { get; init; } = [];
    [RowKey("bonus_block_data")] public int BonusBlockId { get; init; }
    [RowKey("helper_spine_data")] public int SpineId { get; init; }
    [Plain] public int ResourceId { get; init; }
    [StringKey] public string? StrName { get; init; }

    /// <summary>The currency into which a second copy of the helper turns.</summary>
    [RowKey("currency_data")] public int GetCurrencyId { get; init; }

    /// <summary>How much of it one copy gives.</summary>
    public int Value { get; init; }
    [RowKey("unit_script_group_data")] public string? UnitDialogScriptId { get; init; }
    [StringKey] public string? StrDesc { get; init; }
    public bool IsAdminTool { get; init; }

    /// <summary>One of the <see cref="Boosts"/>.</summary>
    [CsvCompoundObject]
    public sealed class Boost
    {
        [CsvColumn("BoostId")]
        [RowKey("boost_data")]
        public int Id { get; init; }

        [CsvColumn("BoostCapacity")]
        public int Capacity { get; init; }
    }
}
