using QvMetaTable.CsvSerializer;
using QvMetaTable.Defines;
using QvMetaTable.Marks;

namespace QvMetaTable.Tables;

/// <summary>How a contest for the top honor looks and what it costs.</summary>
[CsvObject]
public sealed class TopHonorData
{
    public int Id { get; init; }
    public TopHonorType TopHonorType { get; init; }
    [PictureName] public string? StageBg { get; init; }
    [PictureName] public string? IngameBg { get; init; }
    [MusicName] public string? Bgm { get; init; }

    /// <summary>The price of the first, second ... new list of opponents. The last one stays.</summary>
    [CsvCompoundListColumn(3, 1)]
    public RenewCurrency[] RenewCurrencies { get; init; } = [];
    [RowKey("ap_currency_data")] public int CostId { get; init; }
    public int CostValue { get; init; }

    /// <summary>One of the <see cref="RenewCurrencies"/>.</summary>
    [CsvCompoundObject]
    public sealed class RenewCurrency
    {
        [CsvColumn("RenewCurrencyId")]
        [RowKey("currency_data")] public int RenewCurrencyId { get; init; }

        [CsvColumn("RenewCurrencyValue")]
        public int RenewCurrencyValue { get; init; }
    }
}
