namespace QvApiModels.Guild;

public sealed class Deck
{
    public string? Name { get; set; }
    public List<long>? HeroIds { get; set; }
    public int HelperId { get; set; }

    public override string ToString() => TextForm.WithBlanks(this);
}
