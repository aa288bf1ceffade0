using QvApiModels.Logs.ClientLog;

namespace QvApiModels.LogMq.Common.ClientLog;

public sealed class LogEnemy
{
    public List<UpdateHero>? Heroes { get; set; }
}
