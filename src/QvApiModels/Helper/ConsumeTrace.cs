namespace QvApiModels.Helper;

/// <summary>Uses of boosts in a battle of the given mode.</summary>
public sealed class ConsumeTrace
{
    public int GameMode { get; set; }
    public List<ConsumeLog>? Records { get; set; }

    public override string ToString() => $"GameMode {GameMode}" + string.Concat((Records ?? []).Select(record => $"\n{record}"));
}
