namespace QvApiModels.League;

/// <summary>The heroes that cannot be reset, because they defend in the league.</summary>
public sealed class UnAvailableHeroResetList
{
    public List<long>? DefenderHeroIds { get; set; }
}
