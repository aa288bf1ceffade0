/*
 * Stores a helper gacha with the result flattened into the row. There is room for one result only,
 * so a message with three HelperGachas entries needs three rows to keep them all.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class TavernHelperGachaLog
{
    public int PKey { get; set; }
    public long UserId { get; set; }
    public string? LogTxId { get; set; }
    public string? TransactionId { get; set; }
    public int GachaTypeId { get; set; }
    public int GachaAmount { get; set; }
    public int HelperGachaId { get; set; }
    public int ItemType { get; set; }
    public int MetaId { get; set; }
    public int Amount { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
