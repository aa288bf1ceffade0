namespace QvApiModels.ChallengeTower;

/// <summary>How many floors were cleared. No endpoint answers with it.</summary>
public sealed class ClearCountResponse
{
    public int ClearCount;
}
