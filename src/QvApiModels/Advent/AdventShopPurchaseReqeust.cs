/*
 * Carries one purchase as plain data; nothing is checked here, and an unset TransactionId stays
 * null.
 */
namespace QvApiModels.Advent;

/// <summary>The body of POST /advent/store/purchase/advent.</summary>
public sealed class AdventShopPurchaseReqeust : ITransactional
{
    public string? TransactionId { get; set; }
    public int ProductId { get; set; }
    public int AdventLobbyId { get; set; }
}
