using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>What a battle mode costs and allows.</summary>
[CsvObject]
public sealed partial class GameModeData
{
    public GameMode GameMode { get; init; }
    public GameModeCurrencyType CurrencyType { get; init; }

    /// <summary>Row of ap_currency_data or of currency_data, by the type.</summary>
    [RowKey("currency_data", "ap_currency_data")] public int CurrencyId { get; init; }

    /// <summary>The price of a battle, unless its stage names another.</summary>
    public int CurrencyCost { get; init; }
    public int GameModeOpenLevel { get; init; }
    public bool CanStageEffectIcon { get; init; }
    public bool CanAutoPlay { get; init; }
    public bool CanToggleSpeed { get; init; }
    public bool CanContinue { get; init; }
    public bool CanUseHelper { get; init; }
    public bool HasTimeLimit { get; init; }
    public int TimeLimitSeconds { get; init; }

    /// <summary>The currency of the first, second ... continue of a lost battle.</summary>
    [CsvCompoundListColumn(5, 1)]
    public ContinueCurrencyId[] ContinueCurrencyIds { get; init; } = [];

    /// <summary>The price of the first, second ... continue of a lost battle.</summary>
    [CsvCompoundListColumn(5, 1)]
    public ContinueCurrencyAmount[] ContinueCurrencyAmounts { get; init; } = [];
    public bool CanApCharge { get; init; }

    /// <summary>One of the <see cref="ContinueCurrencyIds"/>.</summary>
    [CsvCompoundObject]
    public sealed class ContinueCurrencyId
    {
        [CsvColumn("ContinueCurrencyId")]
        [RowKey("currency_data")]
        public int Id { get; init; }
    }

    /// <summary>One of the <see cref="ContinueCurrencyAmounts"/>.</summary>
    [CsvCompoundObject]
    public sealed class ContinueCurrencyAmount
    {
        [CsvColumn("ContinueCurrencyAmount")]
        public int Amount { get; init; }
    }
}
