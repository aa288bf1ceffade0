using QvApiModels.Logs.ClientLog;

namespace QvApiModels.Advent.ClientLog;

public sealed class LogAdventRaidInit
{
    public List<InitHero>? Heroes { get; set; }
    public List<int>? Fates { get; set; }
    public long HelperId { get; set; }
    public long RequestAt { get; set; }
}
