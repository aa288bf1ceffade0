namespace QvApiModels.Tavern;

/// <summary>The body of POST /tavern/gacha/hero/legend.</summary>
public sealed class LegendGachaRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
    [Required] public int GachaTypeId { get; set; }

    /// <summary>Which of the draw's prices is paid.</summary>
    [Required] public int CurrencySelect { get; set; }

    [Required] public int Amount { get; set; }
    [Required] public bool IsSale { get; set; }
}
