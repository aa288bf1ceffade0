namespace QvApiModels.League;

public sealed class Deck
{
    public string? Name { get; set; }
    public List<long>? HeroIds { get; set; }
}
