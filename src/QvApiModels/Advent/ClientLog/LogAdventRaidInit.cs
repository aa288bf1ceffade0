using QvApiModels.Logs.ClientLog;

namespace QvApiModels.Advent.ClientLog;

/// <summary>A team at the start of an advent raid, without a trace id. No endpoint carries it.</summary>
public sealed class LogAdventRaidInit
{
    public List<InitHero>? Heroes { get; set; }
    public List<int>? Fates { get; set; }
    public long HelperId { get; set; }
    public long RequestAt { get; set; }

    public override string ToString() => $"{TextForm.WithBlanks(this, nameof(Heroes), nameof(Fates))} Helper:{HelperId}";
}
