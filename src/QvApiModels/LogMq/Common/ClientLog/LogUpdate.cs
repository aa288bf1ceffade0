using QvApiModels.Logs.ClientLog;

namespace QvApiModels.LogMq.Common.ClientLog;

public sealed class LogUpdate : LogBase
{
    public UpdateCommon? Common { get; set; }
    public List<UpdateHero>? Heroes { get; set; }
    public UpdateHelper? Helper { get; set; }
    public UpdateField? Field { get; set; }
}
