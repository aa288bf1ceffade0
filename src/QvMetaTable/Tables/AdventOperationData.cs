using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>An operation that players choose before they enter the advent fields. It sets the difficulty.</summary>
[CsvObject]
public sealed class AdventOperationData
{
    public int Id { get; init; }
    public int GroupNum { get; init; }
    public AdventDifficulty Difficulty { get; init; }

    /// <summary>The level of all monsters in the battles.</summary>
    public int MobLv { get; init; }
    public int RecommendPower { get; init; }
    [StringKey] public string? StrOpTitle { get; init; }
    [StringKey] public string? StrOpDesc { get; init; }
    [SpriteName] public string? ImgOpTitle { get; init; }
    [RowKey("currency_data")] public int CurrencyId { get; init; }

    /// <summary>Row of stage_effect_data that comes on top of those of the battles.</summary>
    [RowKey("stage_effect_data")] public int StageEffectId { get; init; }
    public int CurrencyCost { get; init; }
}
