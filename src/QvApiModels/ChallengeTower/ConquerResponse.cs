namespace QvApiModels.ChallengeTower;

/// <summary>The season's conquest; null until there is one.</summary>
public class ConquerResponse
{
    public Conquer? Conquer { get; set; }
}
