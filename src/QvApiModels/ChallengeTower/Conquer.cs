namespace QvApiModels.ChallengeTower;

public sealed class Conquer
{
    public long Season { get; set; }
    public string? ConquerUserNickname { get; set; }
}
