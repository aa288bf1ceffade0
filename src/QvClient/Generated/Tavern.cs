/*
 * Reads the draw schedules and makes hero, helper and legend draws through the shared client. A
 * draw sends its gacha type, currency choice, amount and sale flag in a request object, under a
 * transaction id from the caller. The amount is not checked for zero or negative values before it
 * goes out.
 */
using QvApiModels.Endpoints;
using QvApiModels.Tavern;

namespace QvSdk.Generated;

/// <summary>Calls the endpoints of the tavern's draws.</summary>
public sealed class Tavern(QvClientImpl client)
{
    public Task<GachaScheduleResponse> GetListAsync() => client.CallAsync(TavernApi.GetList);

    /// <summary>
    /// Answers with a single schedule, where the call above answers with a response object.
    /// </summary>
    public Task<GachaSchedule> GetTypeListAsync(int type) => client.CallAsync(TavernApi.GetTypeList, type);

    public Task<GachaResponse> HeroGachaAsync(string? transactionId, int gachaTypeId, int currencySelect, int amount, bool isSale) =>
        client.SendAsync(TavernApi.HeroGacha, new()
        {
            TransactionId = transactionId,
            GachaTypeId = gachaTypeId,
            CurrencySelect = currencySelect,
            Amount = amount,
            IsSale = isSale,
        });

    /// <summary>
    /// Adds a helper id to the fields of the hero draw. It follows three other ints, so the order
    /// matters: amount first, then helper.
    /// </summary>
    public Task<GachaResponse> HelperGachaAsync(string? transactionId, int gachaTypeId, int currencySelect, int amount, int helperId, bool isSale) =>
        client.SendAsync(TavernApi.HelperGacha, new()
        {
            TransactionId = transactionId,
            GachaTypeId = gachaTypeId,
            CurrencySelect = currencySelect,
            Amount = amount,
            HelperId = helperId,
            IsSale = isSale,
        });

    /// <summary>
    /// Takes the same arguments as the hero draw but has its own answer type, so code that handles
    /// a GachaResponse cannot take this result.
    /// </summary>
    public Task<LegendGachaResponse> LegendGachaAsync(string? transactionId, int gachaTypeId, int currencySelect, int amount, bool isSale) =>
        client.SendAsync(TavernApi.LegendGacha, new()
        {
            TransactionId = transactionId,
            GachaTypeId = gachaTypeId,
            CurrencySelect = currencySelect,
            Amount = amount,
            IsSale = isSale,
        });
}
