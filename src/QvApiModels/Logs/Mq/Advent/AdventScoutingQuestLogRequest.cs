namespace QvApiModels.Logs.Mq.Advent;

/// <summary>A message of the advent service for the log queue.</summary>
public sealed class AdventScoutingQuestLogRequest : BaseAdventLog
{
    public override int TypeCode => LogType.ADVENT_SCOUTING_QUEST;

    public string? TransactionId { get; set; }
    public List<AdventScoutingQuestLog>? Logs { get; set; }

    public override string ToString() => $"{base.ToString()}, {TextForm.WithCommas(this, nameof(TransactionId), nameof(Logs))}";
}
