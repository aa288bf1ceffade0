using QvApiModels.Logs.ClientLog;

namespace QvApiModels.Advent.ClientLog;

/// <summary>A turn of an advent raid, without a trace id. No endpoint carries it.</summary>
public sealed class LogAdventRaidUpdate
{
    public UpdateCommon? Common { get; set; }
    public List<UpdateHero>? Heroes { get; set; }
    public UpdateHelper? Helper { get; set; }
    public UpdateField? Field { get; set; }
    public long RequestAt { get; set; }
}
