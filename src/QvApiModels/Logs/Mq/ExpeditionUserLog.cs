namespace QvApiModels.Logs.Mq;

/// <summary>Travels in <see cref="ExpeditionUserLogRequest"/>.</summary>
public sealed class ExpeditionUserLog
{
    public string? LogTxId { get; set; }
    public string? LogType { get; set; }
    public int MetaId { get; set; }
    public int SlotId { get; set; }
    public string? Grade { get; set; }
    public int BonusConditionCount { get; set; }
    public int BonusConditionSuccessCount { get; set; }
    public string? LogExtraInfo { get; set; }
    public DateTimeOffset LogFiredAt { get; set; }

    /// <summary>Details of an expedition log entry, which travel as JSON in its LogExtraInfo.</summary>
    public sealed class StartExtraInfo
    {
        public List<int>? HeroIds { get; set; }
        public List<int>? HelperIds { get; set; }
        public DateTimeOffset? ExpiresAt { get; set; }
    }

    /// <summary>Details of an expedition log entry, which travel as JSON in its LogExtraInfo.</summary>
    public sealed class GiveUpExtraInfo
    {
        public List<int>? HeroIds { get; set; }
        public List<int>? HelperIds { get; set; }
    }

    /// <summary>Details of an expedition log entry, which travel as JSON in its LogExtraInfo.</summary>
    public sealed class DoneExtraInfo
    {
        public List<int>? HeroIds { get; set; }
        public List<int>? HelperIds { get; set; }
        public int BonusPoint { get; set; }
        public double BonusPointRate { get; set; }
        public double BonusPointApplyRate { get; set; }
        public List<int>? DiaryIds { get; set; }
        public int RewardCount { get; set; }
        public string? RewardTransactionId { get; set; }
    }
}
