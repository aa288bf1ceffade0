using QvApiModels.Campaign;

namespace QvApiModels.Logs.Mq.Campaign;

/// <summary>A message of the campaign service for the log queue.</summary>
public sealed class FailLogRequest : BaseCampaignLog
{
    public override int TypeCode => LogType.FAIL;

    public string? TransactionId { get; set; }
    public int StageId { get; set; }
    public List<WaveInfo>? WaveInfos { get; set; }
}
