using QvApiModels.Logs.ClientLog;

namespace QvApiModels.Advent.ClientLog;

public sealed class LogAdventRaidUpdate
{
    public UpdateCommon? Common { get; set; }
    public List<UpdateHero>? Heroes { get; set; }
    public UpdateHelper? Helper { get; set; }
    public UpdateField? Field { get; set; }
    public long RequestAt { get; set; }
}
