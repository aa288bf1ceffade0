namespace QvApiModels.Store;

public sealed class Balance
{
    public int CurrenyId { get; set; }
    public long CurrencyAmount { get; set; }
}
