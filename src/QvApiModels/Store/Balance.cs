namespace QvApiModels.Store;

/// <summary>An amount of a currency. No endpoint carries it.</summary>
public sealed class Balance
{
    public int CurrenyId { get; set; }
    public long CurrencyAmount { get; set; }
}
