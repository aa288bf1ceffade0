namespace QvApiModels.Hero.Private;

/// <summary>Travels in <see cref="AddNewHeroAndCostumeRequest"/>.</summary>
public sealed class Unit
{
    public int MetaId { get; set; }
    public int Count { get; set; }
}
