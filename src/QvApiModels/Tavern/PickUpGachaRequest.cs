namespace QvApiModels.Tavern;

/// <summary>A draw of featured heroes. No endpoint takes it: they are drawn like other heroes.</summary>
public sealed class PickUpGachaRequest : ITransactional
{
    [Required] public string? TransactionId { get; set; }
    [Required] public int GachaTypeId { get; set; }

    /// <summary>Which of the draw's prices is paid.</summary>
    [Required] public int CurrencySelect { get; set; }

    [Required] public int Amount { get; set; }
    [Required] public bool IsSale { get; set; }
}
