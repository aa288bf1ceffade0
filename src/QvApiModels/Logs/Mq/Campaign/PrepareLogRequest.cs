namespace QvApiModels.Logs.Mq.Campaign;

/// <summary>A message of the campaign service for the log queue.</summary>
public sealed class PrepareLogRequest : BaseCampaignLog
{
    public override int TypeCode => LogType.PREPARE;

    public string? TransactionId { get; set; }
    public int StageId { get; set; }
}
