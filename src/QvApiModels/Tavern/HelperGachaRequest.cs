namespace QvApiModels.Tavern;

/// <summary>The body of POST /tavern/gacha/helper.</summary>
public sealed class HelperGachaRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
    [Required] public int GachaTypeId { get; set; }

    /// <summary>Which of the draw's prices is paid.</summary>
    [Required] public int CurrencySelect { get; set; }

    [Required] public int Amount { get; set; }
    [Required] public int HelperId { get; set; }
    [Required] public bool IsSale { get; set; }
}
