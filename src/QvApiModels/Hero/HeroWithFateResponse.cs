namespace QvApiModels.Hero;

public sealed class HeroWithFateResponse
{
    public List<long>? HeroeIds { get; set; }
    public List<int>? FateIds { get; set; }
}
