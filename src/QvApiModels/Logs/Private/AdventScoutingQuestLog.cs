/*
 * Records a user's progress on one quest, under two string keys. Its times are plain numbers,
 * whereas rows such as GuildLog use DateTimeOffset, so the two cannot be compared directly.
 */
namespace QvApiModels.Logs.Private;

/// <summary>A row that a server stores for the support desk.</summary>
public sealed class AdventScoutingQuestLog
{
    public long UserId { get; set; }
    public string? RangeKey { get; set; }
    public string? HashKey { get; set; }
    public int QuestId { get; set; }
    public int GroupNum { get; set; }
    public int DayOrder { get; set; }
    public string? QuestObject { get; set; }
    public int QuestObjectValue { get; set; }
    public int Progress { get; set; }
    public string? TransactionId { get; set; }
    public long Ttl { get; set; }
    public long LogFiredAt { get; set; }
}
