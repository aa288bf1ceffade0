using QvApiModels.Logs.ClientLog;

namespace QvApiModels.LogMq.Common.ClientLog;

/// <summary>What the enemies did in a turn or a wave.</summary>
public sealed class LogEnemy : LogCsv
{
    public List<UpdateHero>? Heroes { get; set; }

    public string ToKey(int index) => CsvText.TeamKeys(Heroes ??= [], () => new UpdateHero { Prefix = "Enemy" });

    public string ToValue() => CsvText.TeamValues(Heroes ??= []);

    public string ToNull() => CsvText.TeamNulls(Heroes ??= []);
}
