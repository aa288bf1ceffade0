namespace QvApiModels.ChallengeTower;

public class ConquerResponse
{
    public Conquer? Conquer { get; set; }
}
