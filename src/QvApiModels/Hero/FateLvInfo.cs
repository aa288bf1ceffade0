namespace QvApiModels.Hero;

/// <summary>One level of a fate.</summary>
public sealed class FateLvInfo
{
    public int Id { get; set; }
    public List<FateActivateInfo>? FateActivate { get; set; }

    /// <summary>It has been reached.</summary>
    public bool StateAble { get; set; }

    /// <summary>Its reward waits.</summary>
    public bool RewardAble { get; set; }
}
