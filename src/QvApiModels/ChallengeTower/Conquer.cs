namespace QvApiModels.ChallengeTower;

/// <summary>Who reached the top first this season, which earns everybody a reward.</summary>
public class Conquer
{
    public long Season { get; set; }
    public string? ConquerUserNickname { get; set; }
}
