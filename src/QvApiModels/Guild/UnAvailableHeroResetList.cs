namespace QvApiModels.Guild;

/// <summary>The heroes that cannot be reset, because they are in a guild's teams.</summary>
public sealed class UnAvailableHeroResetList
{
    public List<long>? AttackHeroIds { get; set; }
    public List<long>? DefenderHeroIds { get; set; }
}
