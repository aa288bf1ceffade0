namespace QvApiModels.Hero;

/// <summary>Slots of heroes with their fates. No endpoint answers with it.</summary>
public sealed class HeroWithFateResponse
{
    public List<long>? HeroeIds { get; set; }
    public List<int>? FateIds { get; set; }
}
