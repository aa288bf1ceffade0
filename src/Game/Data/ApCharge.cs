using QvMetaTable.Tables;

namespace Game.Data;

/// <summary>An offer of more energy.</summary>
/// <param name="PurchaseLimitCount">How often it can be bought in a day.</param>
/// <param name="TodayChargeCount">How often it was bought today.</param>
/// <param name="ChargeApAmount">How much one purchase brings.</param>
/// <param name="DefaultCount">How many purchases are proposed.</param>
/// <param name="NeedApCount">How much the player needs.</param>
public sealed record ApCharge(
    string Title, string MainDesc, string SubDesc, ApCurrencyData Data, int PurchaseLimitCount, int TodayChargeCount, int ChargeApAmount, int DefaultCount, int NeedApCount);
