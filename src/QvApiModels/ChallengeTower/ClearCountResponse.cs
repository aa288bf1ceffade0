namespace QvApiModels.ChallengeTower;

public sealed class ClearCountResponse
{
    public int ClearCount;
}
