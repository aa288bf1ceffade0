/*
 * Stores a hero gacha with one hero per row, where HeroGachaLogRequest holds a list.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class TavernHeroGachaLog
{
    public int PKey { get; set; }
    public long UserId { get; set; }
    public string? LogTxId { get; set; }
    public string? TransactionId { get; set; }
    public int GachaTypeId { get; set; }
    public int Amount { get; set; }
    /// <summary>
    /// Describes the gacha's ceiling counter, while IsCeiling below belongs to the single hero in
    /// this row.
    /// </summary>
    public int CeilingCount { get; set; }
    public int MaxCeilingCount { get; set; }
    public int UnitMetaId { get; set; }
    public bool IsCeiling { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }
    public DateTimeOffset CreatedAt { get; set; }
}
