using QvApiModels.Logs.ClientLog;

namespace QvApiModels.LogMq.Common.ClientLog;

public sealed class LogInit : LogBase
{
    public List<InitHero>? Heroes { get; set; }
    public List<int>? Fates { get; set; }
    public long HelperId { get; set; }
}
